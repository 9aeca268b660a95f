import { interpolate } from '@/localisation/interpolate';
import type { Translations } from '@/localisation/strings';

import { portfolioHubTestIDs, testIds } from './testIds';

export type FundsOptionKey =
  | 'add'
  | 'withdraw'
  | 'internal_transfer'
  | 'withdraw_to_cash'
  | 'recurring_transfer'
  | 'trade_transfer';

/** One way to move money. */
export interface FundsOption {
  value: FundsOptionKey;
  title: string;
  description: string;
  showPill?: boolean;
  pillText?: string;
  disabled?: boolean;
  /** Why it is disabled. */
  warningText?: string;
  testID: string;
}

type Texts = Pick<Translations, 'manage_funds_screen' | 'managed_withdrawal' | 'forms'>;

/** What a cash portfolio earns, where it is known. */
const yieldPill = ({ manage_funds_screen: texts }: Texts, plovaYield: number | undefined) =>
  plovaYield === undefined
    ? {}
    : { showPill: true, pillText: interpolate(texts.plova_yield_text, { plovaYield }) };

/** What both hubs know of the portfolio, if there is one. */
interface Ownership {
  isWithdrawalBlocked: boolean;
  /** Nothing has arrived yet, or nothing is left that could leave. */
  isEmpty: boolean;
  /** A term that has begun takes no more money. */
  isLockedIn: boolean;
}

export interface HubFacts extends Ownership {
  hasPortfolio: boolean;
  showInternalTransfer: boolean;
  /** The money has nowhere else to go. */
  isSinglePortfolio: boolean;
  hasActivePortfolios: number;
  numActiveDrawalPortfolio: number;
  numDrawablePrtfAvailableExceptSelf: number;
  hasBankDetails: boolean;
  plovaYield: number | undefined;
  /** Switches of the region, and those of the portfolio's type. */
  disableFundWithdrawWithNoBankDetails: boolean;
  withdrawToPlovaAvailable: boolean;
  isInvestmentPortfolio: boolean;
  showRecurringTransfer: boolean;
}

/** Why an option can't be used; empty where nothing is to be said. */
export function disableWarning(facts: HubFacts, texts: Texts, key: FundsOptionKey): string {
  const screen = texts.manage_funds_screen;
  if (!facts.disableFundWithdrawWithNoBankDetails) return '';
  if (key === 'withdraw') {
    if (facts.hasActivePortfolios === 0) return screen.nothing_to_withdraw_text;
    return facts.hasBankDetails ? '' : screen.bank_deposit_alert_text;
  }
  if (key === 'internal_transfer' && facts.isSinglePortfolio)
    return screen.require_more_than_one_portfolio_alert_text;
  return '';
}

const addRow = ({ manage_funds_screen: texts }: Texts, isLockedIn: boolean): FundsOption => ({
  value: 'add',
  title: texts.add_funds_text,
  description: texts.add_funds_description_text,
  disabled: isLockedIn,
  warningText: texts.locked_in_text,
  testID: testIds.ADD_FUNDS_OPTION,
});

function withdrawRow(
  { manage_funds_screen: texts, managed_withdrawal }: Texts,
  facts: Ownership,
): FundsOption {
  const blockedText = facts.isWithdrawalBlocked ? managed_withdrawal.blocked_text : '';
  const emptyText = facts.isEmpty ? texts.nothing_to_withdraw_text : '';
  return {
    value: 'withdraw',
    title: texts.withdraw_text,
    description: texts.withdraw_description_text,
    disabled: facts.isWithdrawalBlocked || facts.isEmpty,
    warningText: blockedText || emptyText,
    testID: testIds.WITHDRAW_FUND_OPTION,
  };
}

/** Never closed: what there is can be paused there, and a bank or a new cash portfolio can pay, too. */
const recurringRow = ({ manage_funds_screen: texts }: Texts): FundsOption => ({
  value: 'recurring_transfer',
  title: texts.recurring_transfer_text,
  description: texts.recurring_transfer_description_text,
  testID: testIds.RECURRING_TRANSFER_OPTION,
});

/** The rows of `ManageFunds`. */
export function getManageFundsOptions(facts: HubFacts, texts: Texts): FundsOption[] {
  const { labels, hints } = texts.forms;
  const titles = labels.manage_funds;
  const descriptions = hints.manage_funds;
  const { hasPortfolio, isSinglePortfolio } = facts;
  const isBlocked =
    facts.isWithdrawalBlocked || facts.isEmpty || facts.numDrawablePrtfAvailableExceptSelf === 0;

  const rows: FundsOption[] = [addRow(texts, facts.isLockedIn)];

  const withdrawal = withdrawRow(texts, facts);
  const warningText = disableWarning(facts, texts, 'withdraw');
  const hasNothingToDraw = !hasPortfolio && facts.numActiveDrawalPortfolio === 0;
  rows.push({
    ...withdrawal,
    disabled: withdrawal.disabled || hasNothingToDraw || warningText !== '',
    warningText:
      withdrawal.warningText ||
      warningText ||
      (hasNothingToDraw ? texts.manage_funds_screen.nothing_to_withdraw_text : ''),
  });

  if (facts.showInternalTransfer) {
    const usual = hasPortfolio
      ? descriptions.internal_transfer_text
      : descriptions.internal_transfer_setup_plan_text;
    const unavailable = hasPortfolio
      ? descriptions.internal_transfer_unavailable_text
      : descriptions.internal_transfer_setup_plan_text;
    rows.push({
      value: 'internal_transfer',
      title: titles.internal_transfer_text,
      description: isSinglePortfolio ? unavailable : usual,
      disabled: isSinglePortfolio || isBlocked,
      warningText: disableWarning(facts, texts, 'internal_transfer'),
      testID: isSinglePortfolio
        ? testIds.INTERNAL_TRANSFER_OPTION_DISABLED
        : testIds.INTERNAL_TRANSFER_OPTION,
    });
  }
  if (facts.withdrawToPlovaAvailable && (!hasPortfolio || facts.isInvestmentPortfolio))
    rows.push({
      value: 'withdraw_to_cash',
      title: titles.withdraw_to_plova_text,
      description: hasPortfolio
        ? descriptions.withdraw_to_plova_text
        : descriptions.withdraw_cash_setup_plan_text,
      ...yieldPill(texts, facts.plovaYield),
      disabled: facts.hasActivePortfolios === 0 || isBlocked,
      testID: testIds.WITHDRAW_TO_CASH_OPTION,
    });
  if (!hasPortfolio || facts.showRecurringTransfer) rows.push(recurringRow(texts));
  return rows;
}

export interface PortfolioHubFacts extends Ownership {
  isSrsFunded: boolean;
  showInternalTransfer: boolean;
  /** The portfolio among them, where its type takes transfers itself. */
  portfoliosCount: number;
  supportsQuickWithdraw: boolean;
  plovaYield: number | undefined;
  withdrawToPlovaAvailable: boolean;
  isInvestmentPortfolio: boolean;
  showRecurringTransfer: boolean;
  /** The customer has an account there, and this portfolio may pay into it. */
  canTransferToTrade: boolean;
  isTradeBlocked: boolean;
}

/** The rows of `_ManageFunds`. */
export function getPortfolioHubOptions(facts: PortfolioHubFacts, texts: Texts): FundsOption[] {
  const { labels, hints } = texts.forms;
  const titles = labels.manage_funds;
  const descriptions = hints.manage_funds;
  const screen = texts.manage_funds_screen;
  const { isWithdrawalBlocked, isEmpty } = facts;
  const add = addRow(texts, facts.isLockedIn);
  const withdrawal = withdrawRow(texts, facts);
  const rows = facts.isSrsFunded
    ? [
        { ...add, description: screen.from_srs_text },
        { ...withdrawal, description: screen.to_srs_text },
      ]
    : [add, withdrawal];

  // Money of the retirement scheme stays there, and what holds nothing has nothing to move.
  const canMove = !facts.isSrsFunded && !isEmpty;
  if (canMove && facts.showInternalTransfer) {
    const isSingle = facts.portfoliosCount <= 1;
    rows.push({
      value: 'internal_transfer',
      title: titles.internal_transfer_text,
      description: descriptions.internal_transfer_text,
      ...(isSingle
        ? {
            disabled: true,
            warningText: descriptions.internal_transfer_unavailable_text,
            testID: portfolioHubTestIDs.INTERNAL_TRANSFER_DISABLED,
          }
        : {
            showPill: facts.supportsQuickWithdraw && !facts.isLockedIn,
            pillText: screen.transfer_available_text,
            disabled: isWithdrawalBlocked,
            testID: portfolioHubTestIDs.INTERNAL_TRANSFER,
          }),
    });
  }
  if (canMove && facts.isInvestmentPortfolio && facts.withdrawToPlovaAvailable)
    rows.push({
      value: 'withdraw_to_cash',
      title: titles.withdraw_to_plova_text,
      description: descriptions.withdraw_to_plova_text,
      ...yieldPill(texts, facts.plovaYield),
      disabled: isWithdrawalBlocked,
      testID: portfolioHubTestIDs.WITHDRAW_TO_CASH,
    });
  if (canMove && facts.canTransferToTrade)
    rows.push({
      value: 'trade_transfer',
      title: titles.trade_transfer_text,
      description: descriptions.trade_transfer_text,
      disabled: facts.isTradeBlocked || isWithdrawalBlocked,
      warningText: facts.isTradeBlocked ? screen.trade_blocked_text : '',
      testID: portfolioHubTestIDs.TRADE_TRANSFER,
    });
  if (facts.showRecurringTransfer) rows.push(recurringRow(texts));
  return rows;
}
