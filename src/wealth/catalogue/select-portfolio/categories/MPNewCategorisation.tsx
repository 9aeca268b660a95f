import { View } from 'react-native';

import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';
import type { PortfolioContent } from '@/wealth/catalogue/store/records';

import { type CardCarouselProps, PortfolioCardCarousel } from './PortfolioCardCarousel';
import { MP_NEW_CATEGORY } from './testIds';

interface MPNewCategorisationProps extends Pick<CardCarouselProps, 'onBrowse' | 'onConfirm'> {
  selectedTabIndex: number;
  portfolioContentData?: PortfolioContent | null;
}

/** The catalogue by what somebody wants to reach: the first tab of the selection. */
export function MPNewCategorisation({
  selectedTabIndex,
  portfolioContentData,
  ...handlers
}: MPNewCategorisationProps) {
  const styles = useStyles();
  if (!portfolioContentData || selectedTabIndex !== 0) return null;
  return portfolioContentData.goalBasedData?.map((goal) => (
    <View key={goal.category} style={styles.block}>
      <View style={styles.header}>
        <TextView role="heading" variant="Body-Bolder-Lg" testID={MP_NEW_CATEGORY.TITLE}>
          {goal.title}
        </TextView>
        <TextView variant="Body-Regular-Sm" testID={MP_NEW_CATEGORY.DESC}>
          {goal.description}
        </TextView>
      </View>
      <PortfolioCardCarousel
        data={goal}
        portfolioContentData={portfolioContentData}
        {...handlers}
      />
    </View>
  ));
}

const useStyles = makeStyles(({ spacing }) => ({
  block: { marginVertical: spacing.s4 },
  header: { gap: spacing.s1, marginBottom: spacing.s3, paddingHorizontal: spacing.s4 },
}));
