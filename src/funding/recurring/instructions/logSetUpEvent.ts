import type { Country } from '@/constants/countries';
import type { StandingInstructionRequest } from '@/funding/recurring/store/standingInstructionRequests';
import { named } from '@/services/analytics/eventTable';
import { logEventMoEngage } from '@/services/analytics/logEvent';
import { maskAmountForAnalytics } from '@/services/analytics/maskAmountForAnalytics';

import type { PortfolioOption } from './portfolioOptions';

/** A recurring transfer was set up. */
export const logSetUpEvent = (
  { amount, currency, dayOrDate, frequency }: StandingInstructionRequest,
  destination: PortfolioOption | undefined,
  country: Country,
) =>
  logEventMoEngage(
    'wl_recurring_transfer',
    named({
      portfolio_type: destination?.theme || destination?.portfolioType || '',
      af_revenue: maskAmountForAnalytics(Number(amount)),
      af_currency: currency,
      'start date': dayOrDate,
      frequency,
      user_country: country,
    }),
  );
