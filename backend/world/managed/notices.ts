import { GOTO_LINKS } from '@/constants/links';
import { Routes } from '@/constants/routes';
import type { Nudge } from '@/store/portfolio/records';
import { insights } from '@backend/fixtures/content/videos';
import { nudges } from '@backend/fixtures/nudges';
import { say, sayText } from '@backend/fixtures/reference/say';
import type { Customer } from '@backend/world/customer/customers';

import type { ManagedPortfolio } from './portfolios';

/** Opens its details. */
export const linkTo = ({ id }: ManagedPortfolio) =>
  `${GOTO_LINKS[Routes.ACTIVE_PORTFOLIO]}&portfolioId=${id}`;

type Web = (path: string) => string;

const pageFor = (customer: Customer, name: string, web: Web) =>
  web(`/pages/${name}?language=${say(customer, 'en', 'zh')}`);

export const nudgesOf = (customer: Customer, portfolio: ManagedPortfolio, web: Web): Nudge[] =>
  (portfolio.nudges ?? []).map((nudgeType) => {
    const { title, subtitle, points, picture, hasVideo, cta, page } = nudges[nudgeType];
    return {
      nudgeType,
      nudgeTitle: sayText(customer, title),
      nudgeSubTitle: sayText(customer, subtitle),
      nudgeContent: {
        imageUrl: web(`/media/nudge-${picture}.svg`),
        title: sayText(customer, title),
        bulletPoints: points.map((point) => sayText(customer, point)),
        videoUrl: hasVideo ? web(`/embed/${insights[0]?.code}`) : undefined,
        ctaText: sayText(customer, cta),
        ctaLink: page
          ? pageFor(customer, page, web)
          : `${GOTO_LINKS[Routes.ADD_FUNDS]}&portfolioId=${portfolio.id}`,
      },
    };
  });

/** Tells the owner of an income portfolio what falling prices do, and don't do. */
export const volatilityBanner = (customer: Customer, web: Web) => ({
  title: say(customer, 'Prices move, your income goes on', '價格有升跌，債券仍在派息'),
  message: say(
    customer,
    'Bond prices have swung more than usual lately. The bonds in your portfolio keep paying their interest.',
    '近期債券價格較平常波動，但組合內的債券仍繼續派息。',
  ),
  ctaText: say(customer, 'Read our outlook', '閱讀市場展望'),
  ctaLink: pageFor(customer, 'market-outlook', web),
});
