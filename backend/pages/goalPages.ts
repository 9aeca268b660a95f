import { goalArticles } from '@backend/fixtures/goalArticles';

import type { PageText } from './portfolioPages';

const inEnglish = (text: string) => ({ en: text, zh: text });

/** What the site says about investing for a goal, by the name of the page. */
export const goalPages: Record<string, PageText> = Object.fromEntries(
  goalArticles.map(({ page, title, body }) => [
    page,
    { title: inEnglish(title), body: inEnglish(body) },
  ]),
);
