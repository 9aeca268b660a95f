import { useState } from 'react';

import { getPortfolioMetadata } from '@/app/init/store/selectors';
import type { Country } from '@/constants/countries';
import { TransferFrequency } from '@/constants/money';
import { findAmountFault, findBlockingFault } from '@/funding/recurring/instructions/amountRules';
import {
  getDefaultSourceType,
  getNewPlova,
  toCreatePortfolioDto,
} from '@/funding/recurring/instructions/newPlovaPortfolio';
import {
  findOption,
  getInvestmentDropdownOptions,
  getSourceDropdownOptions,
  isTransferSource,
  type PortfolioOption,
} from '@/funding/recurring/instructions/portfolioOptions';
import type { StandingInstructionRequest } from '@/funding/recurring/store/standingInstructionRequests';
import type { StandingInstruction } from '@/funding/recurring/store/standingInstructionsSlice';
import { useLocale } from '@/localisation/context';
import { readSchedule, type Schedule, toDayOrDate } from '@/shared/funding/transferDay';
import { useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { getDrawalablePlovaPortfolio, getPortfolios } from '@/store/portfolio/selectors';

export interface TransferSubject {
  /** The one that is changed */
  instruction?: StandingInstruction;
  /** Where a new one was started: it pays if it can, else it receives. */
  portfolio?: Portfolio;
}

/** What the customer has chosen, portfolios by id: a refresh renews what stands behind them and never the choice. */
interface Choice {
  sourceId?: string;
  isSourceProposed?: boolean;
  destinationId?: string;
  /** Without thousands separators */
  amount: string;
  schedule: Schedule;
}

const idOf = (option: PortfolioOption | undefined) => option && String(option.value);

function startFrom({ fromPortfolio, toPortfolio, amount, ...rest }: StandingInstruction): Choice {
  return {
    sourceId: String(fromPortfolio.id),
    destinationId: String(toPortfolio.id),
    amount: String(amount),
    schedule: readSchedule(rest),
  };
}

function startNew(
  portfolio: Portfolio | undefined,
  sources: readonly PortfolioOption[],
  destinations: readonly PortfolioOption[],
  country: Country,
): Choice {
  const opened = portfolio && String(portfolio.id);
  const isSource = portfolio && isTransferSource(portfolio.type, country);
  return {
    sourceId: isSource ? opened : idOf(sources[0]),
    isSourceProposed: !isSource,
    destinationId: isSource ? idOf(destinations[0]) : (opened ?? idOf(destinations[0])),
    amount: '',
    schedule: { frequency: TransferFrequency.MONTHLY, day: 1 },
  };
}

export function useTransferForm({ instruction, portfolio }: TransferSubject) {
  const { appCountry, countryConstants, defaultCurrency } = useLocale();
  const metadata = useAppSelector(getPortfolioMetadata);
  const sources = getSourceDropdownOptions(useAppSelector(getDrawalablePlovaPortfolio));
  const destinations = getInvestmentDropdownOptions(useAppSelector(getPortfolios), appCountry);
  const [choice, setChoice] = useState(() =>
    instruction ? startFrom(instruction) : startNew(portfolio, sources, destinations, appCountry),
  );
  const newType = getDefaultSourceType(countryConstants, defaultCurrency);
  const newPlova = getNewPlova(metadata, newType);
  const [newName, setNewName] = useState(newPlova.name);
  const [isSubmitted, setSubmitted] = useState(false);

  const hasSource = sources.length > 0;
  // A first cash portfolio may have been opened in the meantime.
  const source = choice.sourceId === undefined ? sources[0] : findOption(sources, choice.sourceId);
  const destination = findOption(destinations, choice.destinationId);
  const { amount, schedule } = choice;
  const blockingFault = findBlockingFault(amount);

  /** Nothing while something is missing or wrong. */
  const toRequest = (): StandingInstructionRequest | undefined => {
    if (blockingFault || !destination || schedule.day === undefined) return undefined;
    if (hasSource ? !source : !newName.trim()) return undefined;
    return {
      fromPortfolioId: source?.value ?? '',
      toPortfolioId: destination.value,
      amount,
      currency: source?.currency ?? defaultCurrency,
      frequency: schedule.frequency,
      dayOrDate: toDayOrDate(schedule.day),
      ...(!hasSource && { createPortfolioDto: toCreatePortfolioDto(metadata, newType, newName) }),
      ...(instruction && { skip: false, hidden: true, status: 'ACTIVE' }),
    };
  };

  return {
    sources,
    destinations,
    source,
    destination,
    hasSource,
    amount,
    schedule,
    currency: source?.currency ?? defaultCurrency,
    isSourceProposed: choice.isSourceProposed,
    change: (part: Partial<Choice>) =>
      setChoice((now) => ({ ...now, ...(part.sourceId && { isSourceProposed: false }), ...part })),
    newPlova: { icon: newPlova.icon, name: newName },
    nameNewPlova: (name: string) => setNewName(name.trim()),
    /** What the region's customers are asked about in the analytics */
    sourceName: newType && countryConstants.PORTFOLIO_ANALYTICS_MAP[newType],
    fault: (isSubmitted && blockingFault) || findAmountFault(amount, source),
    isSourceMissing: isSubmitted && hasSource && !source,
    isDestinationMissing: isSubmitted && !destination,
    isDayMissing: isSubmitted && schedule.day === undefined,
    /** The request to be confirmed. What keeps it from being sent shows from now on. */
    check: () => {
      const request = toRequest();
      setSubmitted(!request);
      return request;
    },
  };
}
