import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { Information } from '@/forms-charts/icons/Information';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { canLockIn } from '@/shared/portfolios/LockInButton';
import { ZelBanner } from '@/ui/feedback/ZelBanner';
import { addPackage } from '@/ui/testIds';
import { getMaturityPeriod } from '@/wealth/dashboard/portfolio-cards/cards/guaranteed/guaranteedState';
import { PortfolioLockInNudge } from '@/wealth/dashboard/portfolio-cards/cards/guaranteed/PortfolioLockInNudge';
import { TransactionsEntry } from '@/wealth/dashboard/transactions/TransactionsEntry';
import { MaturityInstruction } from '@/wealth/guaranteed-cash/guaranteed/maturity/MaturityInstruction';
import type { MaturityInstructionProps } from '@/wealth/guaranteed-cash/guaranteed/maturity/useMaturityInstruction';
import { getStage, getTodaysRate } from '@/wealth/guaranteed-cash/guaranteed/term';

import { FDDormantView } from './FDDormantView';
import { FundingNotice } from './FundingNotice';
import { GuaranteedPortfolioHeader } from './GuaranteedPortfolioHeader';
import { GuaranteedPortfolioReturns } from './GuaranteedPortfolioReturns';
import { InfoBanner } from './InfoBanner';
import { NativeNudges } from './NativeNudges';

const testIds = addPackage({
  LOCK_IN_DISABLED_NUDGE: 'lock_in_disabled_nudge',
  LOCK_IN_NUDGE: 'lock_in_nudge',
  RATE_CHANGE_NUDGE: 'rate_change_nudge',
  MATURITY_INSTRUCTION: 'maturity_instruction',
  TRANSACTIONS_CARD: 'transactions_card',
});

/** A fixed term, for accounts without the newer look. `TodaysRateButton` stands below it. */
export function GuaranteedPortfolioDetailsLegacy(props: MaturityInstructionProps) {
  const texts = useTranslations().portfolio.guaranteed_details;
  const { navigate } = useAppNavigation();
  const { portfolio } = props;
  const { lockInRate, tenure } = portfolio.guaranteedPortfolioDetails;
  const stage = getStage(portfolio);
  const rate = getTodaysRate(portfolio) ?? lockInRate;
  if (stage === 'dormant') return <FDDormantView portfolio={portfolio} />;
  return (
    <>
      <GuaranteedPortfolioHeader portfolio={portfolio} />
      <GuaranteedPortfolioReturns portfolio={portfolio} />
      <FundingNotice portfolio={portfolio} testID={testIds.LOCK_IN_DISABLED_NUDGE} />
      {stage === 'ready' && (
        <View testID={testIds.LOCK_IN_NUDGE}>
          <PortfolioLockInNudge
            maturityPeriod={getMaturityPeriod(portfolio)}
            rate={lockInRate}
            isDisabled={!canLockIn(portfolio)}
            onPress={() =>
              navigate(Routes.FD_LOCKIN_CONFIRMATION, {
                portfolioId: portfolio.id,
                sourceScreen: Routes.ACTIVE_PORTFOLIO,
              })
            }
          />
        </View>
      )}
      {stage === 'running' && rate !== lockInRate && (
        <ZelBanner
          showFullPrimaryText
          font="small"
          layout="inline"
          icon={Information}
          primaryText={interpolate(texts.rate_change_text, { term: tenure, rate, own: lockInRate })}
          testID={testIds.RATE_CHANGE_NUDGE}
        />
      )}
      {stage === 'matured' && <InfoBanner portfolio={portfolio} />}
      <NativeNudges portfolio={portfolio} />
      <MaturityInstruction {...props} testID={testIds.MATURITY_INSTRUCTION} />
      <View testID={testIds.TRANSACTIONS_CARD}>
        <TransactionsEntry portfolio={portfolio} />
      </View>
    </>
  );
}
