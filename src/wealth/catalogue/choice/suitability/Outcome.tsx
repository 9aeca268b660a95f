import { type ComponentType, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { portfolioSuitableReasonKeys } from '@/onboarding/assessment/suitability/getSuitabilityReasons';
import type { NavigateToKYCScreen, StepFooterProps } from '@/onboarding/flow/step';
import { useAppSelector } from '@/store/hooks';
import { selectSuitabilityDetails } from '@/store/user/onboardingSelectors';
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

import { ReasonDetailsPopup } from './ReasonDetailsPopup';
import { SuitabilityReasons } from './SuitabilityReasons';
import { useProceed } from './useProceed';
import { useViewSuitablePortfolios } from './useViewSuitablePortfolios';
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
  const texts = useTranslations().suitability_screen;
  const { isSelectedPortfolioSuitable: isSuitable = false, reasons = [] } =
    useAppSelector(selectSuitabilityDetails);
  const catalogue = useCatalogueEntry(step.chosen.theme ?? step.chosen.type);
  const { onProceed, isSuccessShown, isBusy } = useProceed({ ...step, isSuitable });
  const viewSuitablePortfolios = useViewSuitablePortfolios(step.params, step.navigateToKYCScreen);
  const [detailedReason, setDetailedReason] = useState('');
  const [areDetailsShown, openDetails, closeDetails] = useBooleanState();
  const [isAsking, ask, stopAsking] = useBooleanState();
  const shownReasons = reasons.filter(
    (key) => !isSuitable || portfolioSuitableReasonKeys[key] !== false,
  );

  const showDetails = (key: string) => {
    setDetailedReason(key);
    openDetails();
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
        <SuitabilityReasons
          reasonsFlags={shownReasons}
          isSuitablePortolioScreen={isSuitable}
          handlePress={showDetails}
        />
        <ChosenPortfolioCard {...catalogue} isOwnMix={Boolean(step.params.etfList)} />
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
            onPrimarySubmit={() => viewSuitablePortfolios()}
          />
        </>
      )}
      <ReasonDetailsPopup
        isVisible={areDetailsShown}
        reasonKey={detailedReason}
        onViewSuitable={(reason) => {
          closeDetails();
          viewSuitablePortfolios(reason);
        }}
        onDismiss={closeDetails}
      />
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
