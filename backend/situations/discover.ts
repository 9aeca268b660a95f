import { MetaFlags } from '@/constants/flags';
import { news } from '@backend/fixtures/news';
import { openEstate } from '@backend/world/customer/estate';
import { withdrawnArticles } from '@backend/world/market/news';
import { securityQuote, setPrice } from '@backend/world/market/prices';
import { allSecurities } from '@backend/world/market/securities';

import type { Situation } from '.';

export const discover = {
  /** Everything falls by a few of its usual days, so that nothing is back soon. */
  'no gainers': (world) => {
    for (const { id, swing } of allSecurities)
      setPrice(world, id, securityQuote(world, id).lastClose * (1 - swing / 400));
  },
  /** The newest one. */
  'article missing': (world) => void withdrawnArticles(world).add(news[0]?.id ?? ''),
  'only one market enabled': (_world, customer) => {
    customer.excludedExchanges = ['SG', 'HK', 'AU', 'CRYPTO'];
  },
  'brokerage not verified yet': (world, customer) => {
    // The customer's past orders need a verified account.
    openEstate(world, customer);
    customer.onboarding.brokerage = 'started';
  },
  'daily pulse variant B': (_world, { features }) => {
    features[MetaFlags.PERSONALISED_TRADE_INSIGHTS_A] = false;
    features[MetaFlags.PERSONALISED_TRADE_INSIGHTS_B] = true;
  },
} satisfies Record<string, Situation>;
