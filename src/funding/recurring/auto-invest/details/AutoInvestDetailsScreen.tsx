/*
 * Shows one instruction, chosen by the id in the route, and decides what stands in its place while
 * something is missing. The instruction itself is read from the store; a load that runs on opening
 * and again on focus keeps that store up to date. Portfolios and linked banks are loaded beside
 * it. The content is picked by a chain of checks whose order matters, and the wrapper and title
 * stay the same throughout.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { useParams } from '@/app/navigation/useParams';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { Routes } from '@/constants/routes';
import { autoInvestEditTestIDs as ids } from '@/funding/recurring/auto-invest/testIds';
import { useMandateBanks } from '@/funding/recurring/egiro/funding/useMandateBanks';
import { useAllPortfolios } from '@/funding/recurring/instructions/useAllPortfolios';
import { useInstruction } from '@/funding/recurring/instructions/useInstruction';
import { useTranslations } from '@/localisation/context';
import { AUTO_INVEST_DETAILS_EVENTS } from '@/services/analytics/autoInvest';
import { logAnalytics } from '@/services/analytics/logEvent';
import { getStandingInstructionDetails } from '@/store/account/standingInstructions';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { useTheme } from '@/ui/theme/useTheme';
import { Screen } from '@/ui/wrappers/Screen';

import { InstructionDetails } from './InstructionDetails';

/** One auto-investment: what it does, and all that can be done with it. */
export function AutoInvestDetailsScreen() {
  const { instructionId, portfolioId } = useParams(Routes.AUTO_INVEST_DETAILS);
  const { colors } = useTheme();
  const texts = useTranslations().brand_refresh.auto_invest_screen.details_section;
  const instruction = useInstruction(instructionId);
  const { isLoading, hasFailed, retry } = useStoreLoad(getStandingInstructionDetails(), {
    key: instructionId,
    refreshOnFocus: true,
  });
  // The names of the portfolios and the bank that take part
  const portfolios = useAllPortfolios();
  // Called for its loading alone. The result isn't read here, so this page doesn't wait for the
  // banks.
  useMandateBanks();
  useEffect(() => logAnalytics(AUTO_INVEST_DETAILS_EVENTS().screenLoad), []);

  // Portfolios come first, because the details aren't drawn without them. The instruction is
  // checked before isLoading, so a refresh on focus leaves the page standing and doesn't swap it
  // for a loader.
  const content = () => {
    if (portfolios.hasFailed) return <LoadFailed onRetry={portfolios.retry} />;
    if (!portfolios.isFetched) return <Loader />;
    if (instruction)
      return <InstructionDetails instruction={instruction} portfolioId={portfolioId} />;
    if (isLoading) return <Loader />;
    // Reached when loading has ended without the instruction. After a failed load no message of
    // its own is passed; after a successful one the text says that the instruction is missing.
    return <LoadFailed message={hasFailed ? undefined : texts.missing_text} onRetry={retry} />;
  };
  return (
    <View style={{ flex: 1 }} testID={ids.WRAPPER}>
      <Screen title={texts.title} style={{ backgroundColor: colors.materialContainerLow }}>
        {content()}
      </Screen>
    </View>
  );
}
