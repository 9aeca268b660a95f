import type { MirelItemStatus } from '@/constants/names';
import type { Text } from '@backend/fixtures/content/text';
import { say } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';
import { markOf } from '@backend/world/customer/readMarks';

/** What the marks are kept under; the app sends them back as it got them. */
export const KINDS = ['GUIDE_ARTICLE', 'ADVICE_VIDEO', 'INSIGHT_VIDEO', 'MARKET_ARTICLE'] as const;
type Kind = (typeof KINDS)[number];

/** For whom a page is put together: it is in their language and knows what they have read. */
export interface Reader {
  say: (text: Text) => string;
  minutes: (count: number) => string;
  statusOf: (kind: Kind, id: number) => { type: MirelItemStatus };
  picture: (name: string) => string;
  page: (path: string) => string;
  video: (code: string) => string;
}

export function readerOf(world: World, customer: Customer, web: (path: string) => string): Reader {
  const language = say(customer, 'en', 'zh');
  return {
    say: ({ en, zh }) => say(customer, en, zh),
    minutes: (count) => say(customer, `${count} min`, `${count} 分鐘`),
    statusOf: (kind, id) => ({ type: markOf(world, customer, kind, id) }),
    picture: (name) => web(`/media/scene-${name}.svg`),
    video: (code) => web(`/watch?v=${code}`),
    page: (path) => web(`/pages/${path}?region=${customer.region}&language=${language}`),
  };
}
