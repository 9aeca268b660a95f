import { announced } from '@backend/world/customer/announcements';
import { surveyed } from '@backend/world/customer/polls';

import type { Situation } from '.';

export const home = {
  announcement: (world, { id }) => void announced(world).news.add(id),
  'floating banner': (world, { id }) => void announced(world).banner.add(id),
  'survey due': (world, { id }) => void surveyed(world).nps.add(id),
  'discover poll due': (world, { id }) => void surveyed(world).discover.add(id),
  'documents overdue': (_world, customer) => {
    customer.documentsDueInDays = 0;
  },
  'overdue documents received': (_world, customer) => {
    customer.documentsDueInDays = undefined;
  },
  'review due': (_world, customer) => {
    customer.isReviewDue = true;
  },
} satisfies Record<string, Situation>;
