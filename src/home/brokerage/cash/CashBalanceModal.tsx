/*
 * Shows the account's cash balance in a bottom sheet, split up by BalanceBreakup. The parent owns
 * the visibility: closing only calls onDismiss. The balance is looked up by the reporting
 * currency, and where the account's config has interest income, the breakdown also gets a way to
 * that page.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { MetaFlags } from '@/constants/flags';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import type { EventTable } from '@/services/analytics/eventTable';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import {
  selectReportingCurrency,
  selectTotalCashBalanceData,
} from '@/store/trade-account/selectors';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';

import { BalanceBreakup } from './BalanceBreakup';
import { cashBalanceModalTestIds } from './testIds';

export { cashBalanceModalTestIds };

export const CASH_BALANCE_POPUP_EVENTS = {
  // `satisfies` checks the shape against EventTable yet keeps the exact type, so a misspelt event
  // name fails to compile.
  earnInterestCtaClick: () => ['cash_balance_modal_clicks', 'tr_earn_interest_click', []],
} satisfies EventTable;

interface CashBalanceModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  testID?: string;
}

/** What the account's cash is made up of. It shows as soon as the balance is known. */
export function CashBalanceModal({
  isVisible,
  onDismiss,
  testID = cashBalanceModalTestIds.CONTAINER,
}: CashBalanceModalProps) {
  const navigation = useAppNavigation();
  const { title_text } = useActTranslations().cash_balance_modal;
  const reportingCurrency = useAppSelector(selectReportingCurrency);
  const cash = useAppSelector((state) => selectTotalCashBalanceData(state, reportingCurrency));
  const canEarnInterest = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.INTEREST_INCOME),
  );
  // Stands after the hooks, which have to run in the same order on each render. Until both values
  // are known nothing is shown, even with isVisible true.
  if (!cash || !reportingCurrency) return null;
  const openInterestIncome = () => {
    // Closes first, so the sheet isn't left open over the page that follows.
    onDismiss();
    navigation.navigate(ActRoutes.INTEREST_INCOME_DETAILS);
    logAnalytics(CASH_BALANCE_POPUP_EVENTS.earnInterestCtaClick());
  };
  // Without the feature the press handler is undefined, rather than a function that does nothing.
  return (
    <ZelBottomSheetModal
      isVisible={isVisible}
      title={title_text}
      testID={testID}
      onDismiss={onDismiss}
    >
      <BalanceBreakup
        balanceType="cashBalance"
        conversionRates={cash.conversionRates}
        reportingCurrency={reportingCurrency}
        totalBalance={cash.totalCashBalance}
        totalBalanceSplit={cash.totalCashBalanceSplit}
        withdrawableBalanceSplit={cash.withdrawableBalanceSplit}
        onDismiss={onDismiss}
        onInterestIncomePress={canEarnInterest ? openInterestIncome : undefined}
      />
    </ZelBottomSheetModal>
  );
}
