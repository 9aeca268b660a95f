import { ScrollView } from 'react-native';

import { useLocale } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { RISK_TYPES } from '@/onboarding/assessment/store/options';
import type { StepProps } from '@/onboarding/flow/step';
import { logAnalytics } from '@/services/analytics/logEvent';
import { openURL } from '@/services/openURL';
import { useAppSelector } from '@/store/hooks';
import { getUserOnboardingPortfolioType } from '@/store/user/onboardingSelectors';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { NoRiskDrawing } from '@/wealth/create/recommender/drawings';

import { RISK_EVENTS } from './events';

/** Where the onboarding stops for somebody who accepts no loss. */
export function NoRiskContainer({ navigateToKYCScreen }: Pick<StepProps, 'navigateToKYCScreen'>) {
  const styles = useStyles();
  const { strings, countryConstants } = useLocale();
  const texts = strings.no_risk_screen;
  const portfolioType = useAppSelector(getUserOnboardingPortfolioType) ?? '';

  const goBack = () => {
    logAnalytics(RISK_EVENTS.NO_RISK_BACK_CLICK(portfolioType));
    navigateToKYCScreen({
      isPreviousScreen: true,
      navScreenProps: { riskPreference: RISK_TYPES.NO_RISK },
    });
  };
  const writeToSupport = () => {
    logAnalytics(RISK_EVENTS.NO_RISK_EMAIL_CLICK(portfolioType));
    void openURL(countryConstants.SUPPORT_EMAIL_LINK);
  };
  const supportLink = (
    <ZUITextView
      role="link"
      variant="Body2-Reg"
      color="B07"
      style={styles.link}
      onPress={writeToSupport}
    />
  );
  return (
    <ZUIPageWrapper navigationBarProps={{ title: texts.title_text, showBackButton: true, goBack }}>
      <ScrollView contentContainerStyle={styles.content}>
        <NoRiskDrawing />
        <ZUITextView role="heading" variant="Price4-Reg" style={styles.caption}>
          {texts.no_risk_caption}
        </ZUITextView>
        <ZUIBanner
          style={styles.banner}
          text={
            <Interpolate
              str={texts.no_risk_text}
              values={{ supportEmail: countryConstants.SUPPORT_EMAIL }}
              components={{ supportLink }}
            />
          }
        />
      </ScrollView>
    </ZUIPageWrapper>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing.s6, padding: spacing.s6, paddingTop: spacing.s16 },
  caption: { textAlign: 'center' },
  banner: { alignSelf: 'stretch' },
  link: { textDecorationLine: 'underline' },
}));
