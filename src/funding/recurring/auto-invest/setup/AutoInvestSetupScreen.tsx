import { useEffect, useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { Routes } from '@/constants/routes';
import { useMandateBanks } from '@/funding/recurring/egiro/funding/useMandateBanks';
import { useEgiroEnabled } from '@/funding/recurring/egiro/useEgiroEnabled';
import { useAllPortfolios } from '@/funding/recurring/instructions/useAllPortfolios';
import { getRecurringTransferDetails } from '@/funding/recurring/store/standingInstructionsSelectors';
import { useTranslations } from '@/localisation/context';
import { AUTO_INVEST_SETUP_EVENTS } from '@/services/analytics/autoInvest';
import { logAnalytics } from '@/services/analytics/logEvent';
import { getStandingInstructionDetails } from '@/store/account/standingInstructions';
import { useAppSelector } from '@/store/hooks';
import { getPortfolio } from '@/store/portfolio/selectors';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { useTheme } from '@/ui/theme/useTheme';
import { Screen } from '@/ui/wrappers/Screen';

import { SetupForm } from './SetupForm';

/** Sets up an auto-investment, or changes the one that the route names. */
export function AutoInvestSetupScreen() {
  const { colors } = useTheme();
  const { replace } = useAppNavigation();
  const { portfolioId, instructionId } = useParams(Routes.AUTO_INVEST);
  const texts = useTranslations().brand_refresh.auto_invest_screen;
  const portfolios = useAllPortfolios(portfolioId);
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId));
  const instruction = useAppSelector((state) => getRecurringTransferDetails(state, instructionId));
  const isChange = instructionId !== undefined;
  const instructions = useStoreLoad(getStandingInstructionDetails(), {
    isEnabled: isChange && !instruction,
  });
  const { isEgiroEnabled } = useEgiroEnabled();
  const banks = useMandateBanks();
  useEffect(() => logAnalytics(AUTO_INVEST_SETUP_EVENTS.screenLoad), []);

  // Without its banks the form still works for cash.
  const areBanksReady = !isEgiroEnabled || banks.isEgiroBanksFetched || banks.hasFailed;
  const isComplete = portfolios.isFetched && areBanksReady && !instructions.isLoading;
  // A later load, such as another try for the banks, mustn't take the form away with what was typed.
  const [isReady, setReady] = useState(isComplete);
  if (isComplete && !isReady) setReady(true);
  const isMissing = !isChange && !!portfolioId && !portfolio;
  const isForeign = isMissing && isReady && portfolios.isFetched;
  useEffect(() => {
    if (isForeign) replace(Routes.ERROR_FALLBACK);
    // oxlint-disable-next-line react/exhaustive-deps
  }, [isForeign]);

  const content = () => {
    if (portfolios.hasFailed) return <LoadFailed onRetry={portfolios.retry} />;
    if (!isReady || isMissing) return <Loader />;
    if (!isChange) return <SetupForm key={portfolioId} portfolio={portfolio} banks={banks} />;
    if (instruction)
      return <SetupForm key={instruction.id} instruction={instruction} banks={banks} />;
    return (
      <LoadFailed
        message={instructions.hasFailed ? undefined : texts.details_section.missing_text}
        onRetry={instructions.retry}
      />
    );
  };
  const { title, edit_title } = texts.setup_section;
  return (
    <Screen
      title={isChange ? edit_title : title}
      style={{ backgroundColor: colors.materialContainerLow }}
    >
      {content()}
    </Screen>
  );
}
