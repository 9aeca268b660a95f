import { COUNTRIES } from '@/constants/countries';
import { PORTFOLIO_TYPES as TYPES } from '@/constants/portfolios';
import { wealthDashboard } from '@/localisation/tables/en-sg/wealth-dashboard';

import { getDisclaimerText } from './disclaimerTexts';

const { SG, HK, AU } = COUNTRIES;

test.each([
  [SG, TYPES.CASH, null, expect.stringMatching(/underlying funds\. Past performance/)],
  [SG, TYPES.REITS, null, expect.stringMatching(/Monte Carlo.*\. Past performance/)],
  [SG, TYPES.PROTECTED_USD, TYPES.BUFFER_PROTECTED, expect.stringMatching(/^The buffer/)],
  [SG, TYPES.PROTECTED_USD, TYPES.DOWNSIDE_PROTECTED, expect.stringMatching(/^Protection/)],
  [SG, TYPES.PROTECTED_USD, null, undefined],
  // There is no page about these that a link could open.
  [SG, TYPES.PLOVA_GUARANTEED_SGD, null, expect.stringMatching(/guaranteed[^<]*$/)],
  [HK, TYPES.PLOVA_GUARANTEED_HKD, null, expect.stringMatching(/guaranteed[^<]*$/)],
  [HK, TYPES.CORE_GROWTH_HK, null, undefined],
  [AU, TYPES.CASH, null, undefined],
])('the note in %s on %s with theme %s', (country, type, theme, text) => {
  expect(getDisclaimerText(country, type, theme, wealthDashboard.disclaimers)).toEqual(text);
});
