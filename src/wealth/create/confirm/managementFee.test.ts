/*
 * Compares the fee the app announces with the one the fake backend charges, for each tier and each
 * type in the fixtures. Tier and type stand in the compared arrays so that a failure names its
 * combination.
 */
import { TierEnum } from '@/constants/account';
import type { PortfolioType } from '@/constants/portfolios';
import { typeFigures } from '@backend/fixtures/catalogue/figures';
import { feeOf, figuresOf } from '@backend/world/managed/portfolios';

import { managementFeeOf } from './managementFee';

test('the fee that is named beforehand is the one that is taken', () => {
  for (const tier of Object.values(TierEnum))
    for (const type of Object.keys(typeFigures) as PortfolioType[])
      expect([tier, type, managementFeeOf(type, tier)]).toEqual([
        tier,
        type,
        feeOf(tier, figuresOf({ type })),
      ]);
});
