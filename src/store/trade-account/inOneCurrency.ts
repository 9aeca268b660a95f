import type { RootState } from '@/store/rootReducer';

import { selectReportingCurrency } from './selectors';

/**
 * For amounts that come in the reporting currency without its name. What was asked for in a former one doesn't count.
 */
export function inOneCurrency<Answer>(getState: () => RootState, take: (answer: Answer) => void) {
  const currency = selectReportingCurrency(getState());
  return (answer: Answer) => {
    if (selectReportingCurrency(getState()) === currency) take(answer);
  };
}
