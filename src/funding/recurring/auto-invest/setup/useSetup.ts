import { useState } from 'react';

import { getPortfolioMetadata } from '@/app/init/store/selectors';
import {
  type AmountFault,
  findAmountFault,
  findBlockingFault,
} from '@/funding/recurring/instructions/amountRules';
import {
  getDefaultSourceType,
  getNewPlova,
  toCreatePortfolioDto,
} from '@/funding/recurring/instructions/newPlovaPortfolio';
import { findOption } from '@/funding/recurring/instructions/portfolioOptions';
import type { StandingInstruction } from '@/funding/recurring/store/standingInstructionsSlice';
import { useLocale } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';

import { PaymentMethod } from './paymentMethod';
import { fillEmpty, NEW_PLOVA, type SetupChoice, startFrom, startNew } from './setupChoice';
import { toRequest } from './toRequest';
import { useOffer } from './useOffer';

export interface SetupSubject {
  /** The one that is changed */
  instruction?: StandingInstruction;
  /** Where a new one was started; it becomes the source or the destination. */
  portfolio?: Portfolio;
}

/** What is chosen and typed. A refresh of the store renews the lists behind it, and nothing else. */
export function useSetup({ instruction, portfolio }: SetupSubject) {
  const { appCountry, countryConstants, defaultCurrency } = useLocale();
  const metadata = useAppSelector(getPortfolioMetadata);
  const offer = useOffer();
  const [stored, setChoice] = useState<SetupChoice>(() =>
    instruction ? startFrom(instruction, offer) : startNew(portfolio, offer, appCountry),
  );
  const choice = instruction ? stored : fillEmpty(stored, offer);
  if (choice !== stored) setChoice(choice);

  const newType = getDefaultSourceType(countryConstants, defaultCurrency);
  const [newName, setNewName] = useState(() => getNewPlova(metadata, newType).name);
  const [hasTried, setTried] = useState(false);
  const [blockingFault, setBlockingFault] = useState<AmountFault>();

  const change = (part: Partial<SetupChoice>) => {
    setBlockingFault(undefined);
    setChoice((now) => ({ ...now, ...(part.sourceId && { isSourceProposed: false }), ...part }));
  };
  const isBank = choice.method === PaymentMethod.BANK;
  const account = isBank
    ? offer.bankAccounts.find(({ mandateId }) => mandateId === choice.sourceId)
    : undefined;
  const source = isBank ? undefined : findOption(offer.sources, choice.sourceId);
  const isNewPlova = !isBank && offer.sources.length === 0;
  const destination = findOption(offer.destinations, choice.destinationId);
  const payer = account ?? source;
  const request = toRequest({
    ...choice,
    account,
    source,
    destination,
    newPortfolio:
      isNewPlova && newName ? toCreatePortfolioDto(metadata, newType, newName) : undefined,
    defaultCurrency,
    isChange: !!instruction,
  });

  return {
    offer,
    choice,
    change,
    account,
    source,
    destination,
    isNewPlova,
    newName,
    /** Also chooses it. */
    nameNewPlova: (name: string) => {
      setNewName(name.trim());
      change({ method: PaymentMethod.CASH, sourceId: NEW_PLOVA });
    },
    currency: source?.currency ?? defaultCurrency,
    fault: blockingFault ?? findAmountFault(choice.amount, payer),
    isSourceMissing: hasTried && !payer && !isNewPlova,
    isDestinationMissing: hasTried && !destination,
    isDayMissing: hasTried && choice.schedule.day === undefined,
    isComplete: Boolean(request) && !findBlockingFault(choice.amount, payer),
    /** What would be sent. Nothing while something is wrong, which then shows. */
    check: () => {
      setTried(true);
      const found = findBlockingFault(choice.amount, payer);
      setBlockingFault(found);
      return found ? undefined : request;
    },
  };
}
