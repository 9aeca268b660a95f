import { logAnalytics } from '@/services/analytics/logEvent';
import type { DISCOVER_UCITS_CALCULATOR_EVENTS } from '@/services/analytics/tradeDiscover';
import type { UcitsFund } from '@/store/trade-account/slice';

import type { UCITS_CALCULATOR_EVENTS } from './ucitsEvents';

/** The calculator's callbacks for a host that only logs them. */
export const calculatorHandlers = (
  events: typeof UCITS_CALCULATOR_EVENTS | typeof DISCOVER_UCITS_CALCULATOR_EVENTS,
) => ({
  onDropDownPress: () => logAnalytics(events.dropdownClick()),
  onSelection: ({ ticker }: UcitsFund) => logAnalytics(events.selectTicker(ticker)),
  onInvestNowClick: (ticker: string) => logAnalytics(events.investNowClick(ticker)),
});
