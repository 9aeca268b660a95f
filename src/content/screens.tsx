import { type ComponentType, lazy } from 'react';

import type { ScreenEntry, Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';

type Area = typeof import('@/content/area');

const customers = (name: keyof Area): ScreenEntry => ({
  screen: lazy(async () => ({ default: (await import('@/content/area'))[name] as ComponentType })),
  for: 'customers',
});

export const contentScreens: Screens = {
  [Routes.CATEGORY_DETAILS]: customers('CategoryDetails'),
  [Routes.ARTICLE_TEXT_PAGE]: customers('ArticleTextPage'),
  [Routes.MAGAZINE_ARTICLE]: customers('MagazineArticlePage'),
  [Routes.MARKET_COMMENTARY]: customers('MarketCommentary'),
  [Routes.MARKET_COMMENTARY_ARTICLE]: customers('MarketCommentaryArticle'),
  [Routes.INSIGHTS_DETAILS]: customers('InsightsDetailsPage'),
  [Routes.ADVICE_DETAILS]: customers('AdviceDetailsPage'),
  [Routes.VIDEO_DETAILS]: customers('VideoDetailsPage'),
  [Routes.MARKETING_BANNER]: customers('MarketingBannerScreen'),
  [Routes.RESEARCH]: customers('ActResearchScreen'),
  [Routes.CALENDLY_WEBVIEW]: customers('CalendlyWebview'),
  // Help and terms are for those who aren't customers yet, too.
  [Routes.FAQ]: { ...customers('WealthFaqScreen'), for: 'everybody' },
  [Routes.OVRA_WEB_VIEW]: { ...customers('OvraWebview'), for: 'everybody' },
  [Routes.WEBVIEW]: { ...customers('Webview'), for: 'everybody' },
};
