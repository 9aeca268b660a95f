/*
 * Shows the empty view of the holdings screen with a single button. One flag, needsFunds, read
 * from the cash in the store, picks the button's text, the event logged and the place it leads to,
 * so the three stay in step.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { EmptyDrawing } from '@/assets/vectors/EmptyDrawing';
import { ActRoutes } from '@/constants/routes';
import { AllFilterEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAddFundsNavigation } from '@/shared/funding/useAddFundsNavigation';
import { useAppSelector } from '@/store/hooks';
import {
  selectTotalCashBalance,
  selectTotalCashBalanceData,
} from '@/store/trade-account/selectors';
import { SecondaryEmptyView } from '@/ui/feedback/SecondaryEmptyView';

import { HOLDINGS_EVENTS } from './holdingsEvents';
import { testIDs } from './testIds';

/** Leads to the markets, or first to funding where there is no money to buy with. */
export function NoHoldings() {
  const navigation = useAppNavigation();
  const texts = useActTranslations().holdings_screen;
  const addFunds = useAddFundsNavigation('holdings_empty_view');
  // An unknown balance doesn't count as an empty one: without cash data the first test fails and
  // the button leads to the markets. With data, a balance of 0 or -5 needs funds, and one of 0.01
  // doesn't.
  const needsFunds = useAppSelector(
    (state) =>
      selectTotalCashBalanceData(state) !== undefined && selectTotalCashBalance(state) <= 0,
  );
  // The return ends the funding branch, so a press logs one event and goes one way.
  const start = () => {
    if (needsFunds) {
      logAnalytics(HOLDINGS_EVENTS.addFundsClick());
      return addFunds();
    }
    logAnalytics(HOLDINGS_EVENTS.exploreAssetsClick(AllFilterEnum.ALL));
    navigation.navigate(ActRoutes.DISCOVER);
  };
  return (
    <SecondaryEmptyView
      icon={EmptyDrawing}
      iconSize={200}
      title={texts.empty_title_text}
      description={texts.homepage_empty_view_text}
      buttonSize="large"
      buttonText={needsFunds ? texts.add_funds_cta : texts.explore_the_markets_cta}
      testID={testIDs.EMPTY_SCREEN}
      onButtonPress={start}
    />
  );
}
