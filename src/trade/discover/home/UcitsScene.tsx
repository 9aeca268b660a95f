/*
 * Wraps the funds' tab and ends the discover trace once the store holds at least one fund. A
 * missing or empty list leaves the condition false.
 */
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { useEndTrace } from '@/services/useEndTrace';
import { useAppSelector } from '@/store/hooks';
import { selectUcitsData } from '@/store/trade-account/selectors';
import { UcitsTabContainer } from '@/trade/discover/ucits/UcitsTabContainer';

/** The tab of the funds from Europe. */
export function UcitsScene() {
  const hasFunds = useAppSelector((state) => Boolean(selectUcitsData(state)?.length));
  useEndTrace(SENTRY_TRANSACTIONS.TRADE_DISCOVER, hasFunds);
  return <UcitsTabContainer />;
}
