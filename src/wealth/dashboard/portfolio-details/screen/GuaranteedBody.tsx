import { TransactionsSections } from '@/wealth/dashboard/portfolio-details/sections/TransactionsSections';

import { CurrentValue } from './CurrentValue';
import { Inset } from './Inset';
import type { ChangingSectionProps } from './sectionProps';

/** The details of a portfolio with a fixed term. */
export function GuaranteedBody({ portfolio }: ChangingSectionProps) {
  return (
    <Inset>
      <CurrentValue portfolio={portfolio} />
      <TransactionsSections portfolio={portfolio} />
    </Inset>
  );
}
