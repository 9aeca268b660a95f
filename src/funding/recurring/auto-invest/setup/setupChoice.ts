import type { Country } from '@/constants/countries';
import { TransferFrequency } from '@/constants/money';
import {
  findOption,
  isTransferSource,
  type PortfolioOption,
} from '@/funding/recurring/instructions/portfolioOptions';
import type { EgiroBankAccount } from '@/funding/recurring/store/egiroSlice';
import { EgiroExpiryStatus } from '@/funding/recurring/store/egiroStatuses';
import type { StandingInstruction } from '@/funding/recurring/store/standingInstructionsSlice';
import { readSchedule, type Schedule } from '@/shared/funding/transferDay';
import type { Portfolio } from '@/store/portfolio/records';

import { PaymentMethod } from './paymentMethod';

/** What the customer can choose from now. It changes with the store. */
export interface Offer {
  sources: readonly PortfolioOption[];
  destinations: readonly PortfolioOption[];
  bankAccounts: readonly EgiroBankAccount[];
  /** Whether a bank account can pay at all */
  isBankOffered: boolean;
}

/** In place of a portfolio's id: the cash portfolio that is opened with the instruction */
export const NEW_PLOVA = 'new';

/** What is chosen, by id: a refresh renews what stands behind it and never the choice. */
export interface SetupChoice {
  method: PaymentMethod;
  /** A mandate's id, a portfolio's, or NEW_PLOVA */
  sourceId?: string;
  /** The customer hasn't chosen the source. */
  isSourceProposed?: boolean;
  destinationId?: string;
  /** As typed, without thousands separators; a stored one is a number until the customer types. */
  amount: string | number;
  schedule: Schedule;
}

export const isUsable = ({ isVerified, expiryStatus }: EgiroBankAccount) =>
  isVerified === true && expiryStatus !== EgiroExpiryStatus.Expired;

/** Of several with as much in them, the last. */
const fullest = (sources: readonly PortfolioOption[]) =>
  sources.reduce<PortfolioOption | undefined>(
    (best, one) =>
      best && Number(best.portfolioTransferableAmount) > Number(one.portfolioTransferableAmount)
        ? best
        : one,
    undefined,
  );

/** Chooses what hasn't been: a bank account before a cash portfolio, and a destination that is the only one. */
export function fillEmpty(choice: SetupChoice, offer: Offer): SetupChoice {
  let filled = choice;
  const isStale = choice.sourceId === NEW_PLOVA && offer.sources.length > 0;
  if (choice.sourceId === undefined || isStale) {
    filled = { ...choice, isSourceProposed: true };
    // Who wanted a new cash portfolio gets the one that has been opened meanwhile.
    const account = offer.isBankOffered && !isStale ? offer.bankAccounts.find(isUsable) : undefined;
    const portfolio = fullest(offer.sources);
    if (account) filled = { ...filled, method: PaymentMethod.BANK, sourceId: account.mandateId };
    else if (portfolio)
      filled = { ...filled, method: PaymentMethod.CASH, sourceId: String(portfolio.value) };
    else filled = { ...filled, method: PaymentMethod.CASH, sourceId: NEW_PLOVA };
  }
  const [only, ...others] = offer.destinations;
  if (choice.destinationId === undefined && only && others.length === 0)
    filled = { ...filled, destinationId: String(only.value) };
  return filled;
}

const EMPTY: SetupChoice = {
  method: PaymentMethod.CASH,
  amount: '',
  schedule: { frequency: TransferFrequency.MONTHLY, day: 1 },
};

/** A new instruction, for the portfolio that it was opened from if there is one. */
export function startNew(portfolio: Portfolio | undefined, offer: Offer, country: Country) {
  if (!portfolio) return fillEmpty(EMPTY, offer);
  const id = String(portfolio.id);
  const opened = isTransferSource(portfolio.type, country)
    ? findOption(offer.sources, id) && { ...EMPTY, sourceId: id }
    : findOption(offer.destinations, id) && { ...EMPTY, destinationId: id };
  return fillEmpty(opened ?? EMPTY, offer);
}

/** What is no longer there, or can't pay any more, stays empty: the customer chooses again. */
export function startFrom(instruction: StandingInstruction, offer: Offer): SetupChoice {
  const { fromPortfolio, toPortfolio, amount, deductionSource } = instruction;
  const account = offer.bankAccounts.find(
    (one) => one.bankAccountNumber === String(fromPortfolio.id) && isUsable(one),
  );
  const source = findOption(offer.sources, fromPortfolio.id);
  const isBank = deductionSource === 'BANK';
  return {
    method: isBank ? PaymentMethod.BANK : PaymentMethod.CASH,
    sourceId: isBank ? account?.mandateId : source && String(source.value),
    destinationId: findOption(offer.destinations, toPortfolio.id) && String(toPortfolio.id),
    amount,
    schedule: readSchedule(instruction),
  };
}
