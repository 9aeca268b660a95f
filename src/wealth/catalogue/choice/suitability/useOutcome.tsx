import { type ComponentType, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslations } from '@/localisation/context';
import type { NavigateToKYCScreen, StepFooterProps } from '@/onboarding/flow/step';
import type { PendingPortfolio, SuitabilityDetails } from '@/store/user/records';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { FullScreenSuccessModal } from '@/ui/modals/FullScreenSuccessModal';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { spacing } from '@/ui/theme/tokens';
import type { SuitabilityParams } from '@/wealth/catalogue/choice/params';
import { useCatalogueEntry } from '@/wealth/create/confirm/useCatalogueEntry';
import { portfolioSuitableReasonKeys } from '@/wealth/suitability/reasons/getSuitabilityReasons';

import { ReasonDetailsPopup } from './ReasonDetailsPopup';
import { type Proceeding, useProceed } from './useProceed';
import { useViewSuitablePortfolios } from './useViewSuitablePortfolios';

export interface OutcomeProps {
  chosen: PendingPortfolio;
  verdict: SuitabilityDetails;
  params: SuitabilityParams;
  navigateToKYCScreen: NavigateToKYCScreen;
  footer: ComponentType<StepFooterProps>;
}

/** The verdict on a portfolio, for both designs. They draw `waysOn` at the bottom, and ask `question` in their way. */
export function useOutcome({ footer: Footer, ...step }: OutcomeProps, proceeding?: Proceeding) {
  const texts = useTranslations().suitability_screen;
  const { isSelectedPortfolioSuitable: isSuitable, reasons } = step.verdict;
  const catalogue = useCatalogueEntry(step.chosen.theme ?? step.chosen.type);
  const { onProceed, isSuccessShown, isBusy } = useProceed({ ...step, isSuitable }, proceeding);
  const viewSuitablePortfolios = useViewSuitablePortfolios(step);
  const [detailedReason, setDetailedReason] = useState('');
  const [areDetailsShown, openDetails, closeDetails] = useBooleanState();
  const [isAsking, ask, stopAsking] = useBooleanState();

  const showDetails = (key: string) => {
    setDetailedReason(key);
    openDetails();
  };
  const proceedAnyway = () => {
    stopAsking();
    // Going against a warning is nothing to celebrate.
    onProceed(true);
  };
  const waysOn = (
    <>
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
      <FullScreenSuccessModal
        isVisible={isSuccessShown}
        caption={texts.chosen_text}
        subCaption={catalogue.entry?.title}
      />
    </>
  );
  return {
    isSuitable,
    reasons: reasons.filter((key) => !isSuitable || portfolioSuitableReasonKeys[key] !== false),
    catalogue,
    showDetails,
    question: { isVisible: isAsking, confirm: proceedAnyway, dismiss: stopAsking },
    waysOn,
  };
}

const styles = StyleSheet.create({ anyway: { alignSelf: 'center', marginVertical: spacing.s3 } });
