import { TRANSLATIONS } from '@/localisation/tables/en-sg';

import {
  disableWarning,
  getManageFundsOptions,
  getPortfolioHubOptions,
  type HubFacts,
  type PortfolioHubFacts,
} from './options';

const texts = TRANSLATIONS;
const screen = texts.manage_funds_screen;

const open: HubFacts = {
  hasPortfolio: true,
  isWithdrawalBlocked: false,
  isEmpty: false,
  isLockedIn: false,
  showInternalTransfer: true,
  isSinglePortfolio: false,
  hasActivePortfolios: 3,
  numActiveDrawalPortfolio: 3,
  numDrawablePrtfAvailableExceptSelf: 2,
  hasBankDetails: true,
  plovaYield: 2.6,
  disableFundWithdrawWithNoBankDetails: true,
  withdrawToPlovaAvailable: true,
  isInvestmentPortfolio: true,
  showRecurringTransfer: true,
};
const ALL = ['add', 'withdraw', 'internal_transfer', 'withdraw_to_cash', 'recurring_transfer'];
const MOVES = ['withdraw', 'internal_transfer', 'withdraw_to_cash'];

test.each<[string, Partial<HubFacts>, string[], string[]]>([
  ['all is well', {}, ALL, []],
  ['withdrawals are blocked', { isWithdrawalBlocked: true }, ALL, MOVES],
  ['the term has begun', { isLockedIn: true }, ALL, ['add']],
  ['there is one portfolio', { isSinglePortfolio: true }, ALL, ['internal_transfer']],
  ['there is no bank', { hasBankDetails: false }, ALL, ['withdraw']],
  [
    'no other portfolio is free',
    { numDrawablePrtfAvailableExceptSelf: 0 },
    ALL,
    ['internal_transfer', 'withdraw_to_cash'],
  ],
  [
    'it is a cash portfolio',
    { isInvestmentPortfolio: false },
    ALL.filter((key) => key !== 'withdraw_to_cash'),
    [],
  ],
  [
    'transfers are off',
    { showInternalTransfer: false },
    ALL.filter((key) => key !== 'internal_transfer'),
    [],
  ],
  ['no portfolio is given', { hasPortfolio: false, isInvestmentPortfolio: false }, ALL, []],
])('the hub when %s', (_, facts, shown, disabled) => {
  const options = getManageFundsOptions({ ...open, ...facts }, texts);
  expect(options.map(({ value }) => value)).toEqual(shown);
  expect(options.flatMap((one) => (one.disabled ? one.value : []))).toEqual(disabled);
});

test('only where the region asks for it, a closed way is explained', () => {
  const lonely = { ...open, isSinglePortfolio: true, hasActivePortfolios: 0 };
  const silent = { ...lonely, disableFundWithdrawWithNoBankDetails: false };
  expect(disableWarning(lonely, texts, 'withdraw')).toBe(screen.nothing_to_withdraw_text);
  const bankless = { ...open, hasBankDetails: false };
  expect(disableWarning(bankless, texts, 'withdraw')).toBe(screen.bank_deposit_alert_text);
  expect(disableWarning(lonely, texts, 'internal_transfer')).toBe(
    screen.require_more_than_one_portfolio_alert_text,
  );
  expect(disableWarning(lonely, texts, 'add')).toBe('');
  expect(disableWarning(silent, texts, 'internal_transfer')).toBe('');
});

const own: PortfolioHubFacts = {
  isWithdrawalBlocked: false,
  isEmpty: false,
  isLockedIn: false,
  isSrsFunded: false,
  showInternalTransfer: true,
  portfoliosCount: 3,
  supportsQuickWithdraw: false,
  plovaYield: undefined,
  withdrawToPlovaAvailable: true,
  isInvestmentPortfolio: true,
  showRecurringTransfer: false,
  canTransferToTrade: true,
  isTradeBlocked: false,
};
const TRANSFERS = ['internal_transfer', 'withdraw_to_cash', 'trade_transfer'];

test.each<[string, Partial<PortfolioHubFacts>, string[], string[]]>([
  ['all is well', {}, TRANSFERS, []],
  ['withdrawals are blocked', { isWithdrawalBlocked: true }, TRANSFERS, TRANSFERS],
  ['it is the only one', { portfoliosCount: 1 }, TRANSFERS, ['internal_transfer']],
  ['it holds retirement savings', { isSrsFunded: true }, [], []],
  ['there is no brokerage account', { canTransferToTrade: false }, TRANSFERS.slice(0, 2), []],
  ['the brokerage account is blocked', { isTradeBlocked: true }, TRANSFERS, ['trade_transfer']],
])('the transfers of one portfolio when %s', (_, facts, shown, disabled) => {
  const options = getPortfolioHubOptions({ ...own, ...facts }, texts).slice(2);
  expect(options.map(({ value }) => value)).toEqual(shown);
  expect(options.flatMap((one) => (one.disabled ? one.value : []))).toEqual(disabled);
});

test('retirement savings come from their own account, and go back there', () => {
  const options = getPortfolioHubOptions({ ...own, isSrsFunded: true }, texts);
  expect(options.map(({ description }) => description)).toEqual([
    'From your SRS account',
    'To your SRS account',
  ]);
});
