import { memo } from 'react';
import { FlatList } from 'react-native';

import { BannerScreensEnum } from '@/constants/account';
import { useFetchCrossSellBannersData } from '@/shared/banners/useFetchCrossSellBannersData';
import { makeStyles } from '@/ui/theme/useTheme';

import { HomeCardContainer } from './HomeCardContainer';

/** What the server suggests to do next. */
export const HomeCardsSection = memo(function HomeCardsSection() {
  const styles = useStyles();
  const { nudgeCards } = useFetchCrossSellBannersData(BannerScreensEnum.BROKERAGE_HOMEPAGE);
  if (!nudgeCards?.length) return null;
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      data={nudgeCards}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <HomeCardContainer cardData={item} />}
      style={styles.strip}
      contentContainerStyle={styles.list}
    />
  );
});

const useStyles = makeStyles(({ spacing }) => ({
  /** The strip is as high as its cards. */
  strip: { flexGrow: 0, marginBottom: spacing.s6 },
  list: { gap: spacing.s3, paddingHorizontal: spacing.s4 },
}));
