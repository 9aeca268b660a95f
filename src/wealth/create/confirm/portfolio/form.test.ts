/*
 * Checks the way from a chosen portfolio to the request body, running `prepareForm` and
 * `toRequest` one after the other as the form does. Each case names just the fields that matter to
 * it.
 */
import { defaultPortfolioData } from '@/constants/portfolios';
import type { ChosenPortfolio, ConfirmPortfolioParams } from '@/wealth/create/confirm/params';

import { prepareForm, toRequest } from './form';

/**
 * The two `CUSTOM_USD` entries differ by theme alone, so they show whether a lookup goes by theme
 * or by type. The icons are filled in just to complete the entries.
 */
const metadata = [
  { type: 'CORE_GROWTH', name: 'Growth', objective: 'WEALTH' },
  { type: 'INCOME_PRESERVE', name: 'Preserve' },
  { type: 'INCOME_PURE_HK', name: 'Pure' },
  { type: 'CUSTOM_USD', name: 'Custom' },
  { type: 'CUSTOM_USD', theme: 'CHINA_GROWTH', name: 'China' },
].map((entry) => ({ ...entry, icon: '', iconV2: '' }));

const etfList = [{ symbol: 'QQQ', value: 100 }];
const child = { childId: '1', childPortfolioGoal: 'EDUCATION', userCustomGoal: null } as const;
const theme = { type: 'CUSTOM_USD', theme: 'CHINA_GROWTH' };

// Columns are the title, the chosen portfolio, further params and the expected part of the body.
// The first case passes ETFs and a child that must both be left out, as it is neither a mix nor a
// kids' flow.
test.each<[string, ChosenPortfolio, Partial<ConfirmPortfolioParams>, Record<string, unknown>]>([
  [
    'name and goal come from the start data',
    { type: 'CORE_GROWTH', name: 'Other', dividendOption: undefined },
    { etfList, childPortfolioData: child },
    {
      name: 'Growth',
      goalObjective: 'WEALTH',
      theme: null,
      dividendOption: 'REINVEST',
      etfs: undefined,
      childPortfolioData: undefined,
    },
  ],
  [
    'a payout that was asked for stays',
    { type: 'CORE_GROWTH', dividendOption: 'PAYOUT' },
    {},
    { dividendOption: 'PAYOUT' },
  ],
  [
    'income starts with its preset',
    { type: 'INCOME_PRESERVE' },
    {},
    { depositOneTime: 5000, dividendOption: 'PAYOUT' },
  ],
  [
    'but not in Hong Kong',
    { type: 'INCOME_PURE_HK' },
    {},
    { depositOneTime: 10_000, dividendOption: 'REINVEST' },
  ],
  ['a theme has no ETFs', theme, { etfList }, { ...theme, name: 'China', etfs: undefined }],
  [
    'a changed theme is a mix of one’s own',
    theme,
    { etfList, isThemeCustomization: true },
    { type: 'CUSTOM_USD', theme: null, etfs: etfList },
  ],
  ['a mix of one’s own', { type: 'CUSTOM_USD' }, { etfList }, { name: 'Custom', etfs: etfList }],
  [
    'a child’s',
    { type: 'CORE_GROWTH' },
    { isKidsFlow: true, childPortfolioData: child },
    { childPortfolioData: child },
  ],
  [
    'what the start data lacks keeps its own',
    { type: 'PROTECTED_USD', theme: 'BUFFER_PROTECTED', name: 'Mine' },
    {},
    { type: 'PROTECTED_USD', theme: 'BUFFER_PROTECTED', name: 'Mine' },
  ],
])('%s', (_, chosen, params, expected) => {
  // Fields that a case doesn't name come from the defaults. The 10,000 expected for Hong Kong is
  // such a default, whereas the 5,000 of the other income portfolio is its preset.
  const portfolio = { ...defaultPortfolioData, ...chosen };
  const body = toRequest(prepareForm(portfolio, metadata), { portfolio, ...params }, 'record');
  // `toMatchObject` fails on a key that is absent, even if undefined is expected. These two are
  // therefore put in first, and the body overrides them where it has them.
  expect({ etfs: undefined, childPortfolioData: undefined, ...body }).toMatchObject(expected);
});
