import type { Currency } from '@/constants/countries';
import type { PortfolioOption } from '@/funding/recurring/instructions/portfolioOptions';
import type { EgiroBankAccount } from '@/funding/recurring/store/egiroSlice';
import type { StandingInstructionRequest } from '@/funding/recurring/store/standingInstructionRequests';
import { toDayOrDate } from '@/shared/funding/transferDay';

import { PaymentMethod } from './paymentMethod';
import type { SetupChoice } from './setupChoice';

interface Chosen extends Pick<SetupChoice, 'method' | 'amount' | 'schedule'> {
  account?: EgiroBankAccount;
  source?: PortfolioOption;
  destination?: PortfolioOption;
  /** The cash portfolio to open, for who has none */
  newPortfolio?: StandingInstructionRequest['createPortfolioDto'];
  defaultCurrency: Currency;
  isChange: boolean;
}

/** The request for a choice; nothing while something is missing. */
export function toRequest({
  method,
  amount,
  schedule,
  account,
  source,
  destination,
  newPortfolio,
  defaultCurrency,
  isChange,
}: Chosen): StandingInstructionRequest | undefined {
  const isBank = method === PaymentMethod.BANK;
  const hasSource = isBank ? account : (source ?? newPortfolio);
  if (!hasSource || !destination || schedule.day === undefined) return undefined;
  return {
    fromPortfolioId: (!isBank && source?.value) || null,
    toPortfolioId: destination.value,
    amount,
    deductionSource: method,
    currency: (!isBank && source?.currency) || defaultCurrency,
    frequency: schedule.frequency,
    dayOrDate: toDayOrDate(schedule.day),
    ...(isBank && { linkedBankAccount: account }),
    ...(!isBank && !source && { createPortfolioDto: newPortfolio }),
    ...(isChange && { skip: false, hidden: true }),
  };
}
