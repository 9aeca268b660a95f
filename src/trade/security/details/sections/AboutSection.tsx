import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { selectProfileText, selectStockOverviewData } from '@/trade/security/store/selectors';
import { ucitsInfoBannerTestIDs } from '@/trade/security/testIds';
import { SectionWrapper } from '@/ui/surfaces/SectionWrapper';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** A fund's description, which is always open. */
export function AboutSection({ stockId }: { stockId: string }) {
  const styles = useStyles();
  const { about_caption } = useActTranslations().stock_details_screen;
  const details = useAppSelector((state) => selectStockOverviewData(state, stockId));
  const profile = useAppSelector((state) => selectProfileText(state, stockId));
  if (!details) return null;
  return (
    <SectionWrapper
      title={`${about_caption} ${details.ticker}`}
      collapsible={false}
      testID={ucitsInfoBannerTestIDs.ABOUT_TEXT}
    >
      <View style={styles.body}>
        <ZUIDivider />
        <ZUITextView variant="Sub3-Semi" testID={ucitsInfoBannerTestIDs.NAME}>
          {details.fullName || details.name}
        </ZUITextView>
        {!!profile && (
          <ZUITextView variant="Body2-Reg" color="B03" testID={ucitsInfoBannerTestIDs.PROFILE_TEXT}>
            {profile}
          </ZUITextView>
        )}
      </View>
    </SectionWrapper>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ body: { gap: spacing.s3 } }));
