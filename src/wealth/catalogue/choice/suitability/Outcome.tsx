import type { ComponentType } from 'react';
import { ScrollView, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { portfolioSuitableReasonKeys } from '@/onboarding/assessment/suitability/getSuitabilityReasons';
import type { NavigateToKYCScreen, StepFooterProps } from '@/onboarding/flow/step';
import { useAppSelector } from '@/store/hooks';
import {
  selectIsWealthOnboardingCompleted,
  selectSuitabilityDetails,
} from '@/store/user/onboardingSelectors';
import type { PendingPortfolio } from '@/store/user/records';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { FullScreenSuccessModal } from '@/ui/modals/FullScreenSuccessModal';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import type { SuitabilityParams } from '@/wealth/catalogue/choice/params';
import { ChosenPortfolioCard } from '@/wealth/create/confirm/ChosenPortfolioCard';
import { useCatalogueEntry } from '@/wealth/create/confirm/useCatalogueEntry';

import { SuitabilityReasons } from './SuitabilityReasons';
import { useProceed } from './useProceed';
import { Verdict } from './Verdict';

interface OutcomeProps {
  chosen: PendingPortfolio;
  params: SuitabilityParams;
  navigateToKYCScreen: NavigateToKYCScreen;
  footer: ComponentType<StepFooterProps>;
}

/** The verdict on a portfolio with its reasons, and the ways on. */
export function Outcome({ footer: Footer, ...step }: OutcomeProps) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const texts = useTranslations().suitability_screen;
  const isOnboarded = useAppSelector(selectIsWealthOnboardingCompleted);
  const { isSelectedPortfolioSuitable: isSuitable = false, reasons = [] } =
    useAppSelector(selectSuitabilityDetails);
  const catalogue = useCatalogueEntry(step.chosen.theme ?? step.chosen.type);
  const { onProceed, isSuccessShown, isBusy } = useProceed({ ...step, isSuitable });
  const [isAsking, ask, stopAsking] = useBooleanState();
  const shownReasons = reasons.filter(
    (key) => !isSuitable || portfolioSuitableReasonKeys[key] !== false,
  );

  const viewSuitablePortfolios = () => {
    const { sourceScreen = Routes.TAB_HOME, withdrawingPortfolioId } = step.params;
    if (!isOnboarded) step.navigateToKYCScreen();
    else if (withdrawingPortfolioId) navigate(Routes.LOWER_RISK_PORTFOLIOS);
    else navigate(OnboardingRoutes.SELECT_SUITABLE_PORTFOLIO, { sourceScreen });
  };
  const proceedAnyway = () => {
    stopAsking();
    // Going against a warning is nothing to celebrate.
    onProceed(true);
  };
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Verdict isSuitable={isSuitable} />
        <SuitabilityReasons reasonsFlags={shownReasons} isSuitablePortolioScreen={isSuitable} />
        <ChosenPortfolioCard {...catalogue} />
      </ScrollView>
      {isSuitable ? (
        <Footer primaryText={texts.proceed_cta} onPrimarySubmit={() => onProceed()} />
      ) : (
        <>
          <ZUITextButton disabled={isBusy} containerStyle={styles.anyway} onPress={ask}>
            {texts.proceed_anyway_cta}
          </ZUITextButton>
          <Footer
            primaryText={texts.other_portfolios_cta}
            onPrimarySubmit={viewSuitablePortfolios}
          />
        </>
      )}
      <ChoicePopup
        isVisible={isAsking}
        label={texts.proceed_anyway_cta}
        primaryText={texts.proceed_cta}
        secondaryText={texts.back_cta}
        onPrimaryPress={proceedAnyway}
        onSecondaryPress={stopAsking}
        onDismiss={stopAsking}
      >
        <ZUITextView variant="Sub2-Semi">{texts.create_portfolio_high_risk_text}</ZUITextView>
      </ChoicePopup>
      <FullScreenSuccessModal
        isVisible={isSuccessShown}
        caption={texts.chosen_text}
        subCaption={catalogue.entry?.title}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  content: { gap: spacing.s4, paddingHorizontal: spacing.s4, paddingVertical: spacing.s6 },
  anyway: { alignSelf: 'center', marginVertical: spacing.s3 },
}));
