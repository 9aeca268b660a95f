import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { GuaranteedPortfolioStates } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { Information } from '@/forms-charts/icons/Information';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { canLockIn } from '@/shared/portfolios/LockInButton';
import { getTermState } from '@/store/portfolio/term';
import { ZelBanner } from '@/ui/feedback/ZelBanner';
import { addPackage } from '@/ui/testIds';
import { getMaturityPeriod } from '@/wealth/dashboard/portfolio-cards/cards/guaranteed/maturityPeriod';
import { PortfolioLockInNudge } from '@/wealth/dashboard/portfolio-cards/cards/guaranteed/PortfolioLockInNudge';
import { TransactionsEntry } from '@/wealth/dashboard/transactions/TransactionsEntry';
import { MaturityInstruction } from '@/wealth/guaranteed-cash/guaranteed/maturity/MaturityInstruction';
import type { MaturityInstructionProps } from '@/wealth/guaranteed-cash/guaranteed/maturity/useMaturityInstruction';
import { getTodaysRate } from '@/wealth/guaranteed-cash/guaranteed/term';

import { FDDormantView } from './FDDormantView';
import { FundingNotice } from './FundingNotice';
import { GuaranteedPortfolioHeader } from './GuaranteedPortfolioHeader';
import { GuaranteedPortfolioReturns } from './GuaranteedPortfolioReturns';
import { InfoBanner } from './InfoBanner';
import { NativeNudges } from './NativeNudges';

const { READY_FOR_LOCK_IN, LOCKED_IN, MATURED, PAYING_OUT, DORMANT } = GuaranteedPortfolioStates;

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
  const state = getTermState(portfolio);
  const rate = getTodaysRate(portfolio) ?? lockInRate;
  if (state === DORMANT) return <FDDormantView portfolio={portfolio} />;
  return (
    <>
      <GuaranteedPortfolioHeader portfolio={portfolio} />
      <GuaranteedPortfolioReturns portfolio={portfolio} />
      <FundingNotice portfolio={portfolio} testID={testIds.LOCK_IN_DISABLED_NUDGE} />
      {state === READY_FOR_LOCK_IN && (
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
      {state === LOCKED_IN && rate !== lockInRate && (
        <ZelBanner
          showFullPrimaryText
          font="small"
          layout="inline"
          icon={Information}
          primaryText={interpolate(texts.rate_change_text, { term: tenure, rate, own: lockInRate })}
          testID={testIds.RATE_CHANGE_NUDGE}
        />
      )}
      {(state === MATURED || state === PAYING_OUT) && <InfoBanner portfolio={portfolio} />}
      <NativeNudges portfolio={portfolio} />
      <MaturityInstruction {...props} testID={testIds.MATURITY_INSTRUCTION} />
      <View testID={testIds.TRANSACTIONS_CARD}>
        <TransactionsEntry portfolio={portfolio} />
      </View>
    </>
  );
}
