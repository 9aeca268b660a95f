import type { NoParams } from '@/app/navigation/routeParams';
import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { ActRoutes, Routes } from '@/constants/routes';
import type { FaqParams } from '@/shared/webviews/FaqContainer';

import type { EducationParams } from './knowledge/Education';
import type { ArticleParams } from './pages/ArticleTextPage';
import type { MagazineParams } from './pages/MagazineArticlePage';
import type { VideoParams } from './pages/VideoDetailsPage';
import type { ContentId } from './store/slice';
import type { CalendlyParams } from './webviews/CalendlyWebview';
import type { OvraWebviewParams } from './webviews/OvraWebview';
import type { StandingInstructionHelpParams } from './webviews/StandingInstructionHelpWebview';
import type { WebviewParams } from './webviews/Webview';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.CATEGORY_DETAILS]: { id: ContentId };
    [Routes.ARTICLE_TEXT_PAGE]: ArticleParams;
    [Routes.MAGAZINE_ARTICLE]: MagazineParams;
    [Routes.MARKET_COMMENTARY]: NoParams;
    [Routes.MARKET_COMMENTARY_ARTICLE]: { id: ContentId };
    [Routes.INSIGHTS_DETAILS]: { id: ContentId };
    [Routes.ADVICE_DETAILS]: { id: ContentId };
    [Routes.VIDEO_DETAILS]: VideoParams;
    [Routes.MARKETING_BANNER]: { bannerId: ContentId };
    [ActRoutes.RESEARCH]: NoParams;
    [Routes.CALENDLY_WEBVIEW]: CalendlyParams;
    [Routes.STANDING_INSTRUCTION_WEB_VIEW]: StandingInstructionHelpParams;
    [Routes.FAQ]: FaqParams;
    [Routes.OVRA_WEB_VIEW]: OvraWebviewParams;
    [Routes.WEBVIEW]: WebviewParams;
    [Routes.KNOWLEDGE]: EducationParams;
  }
}

const area = () => import('@/content/area');

export const contentScreens = {
  [Routes.CATEGORY_DETAILS]: screenOf(area, 'CategoryDetails'),
  [Routes.ARTICLE_TEXT_PAGE]: screenOf(area, 'ArticleTextPage'),
  [Routes.MAGAZINE_ARTICLE]: screenOf(area, 'MagazineArticlePage'),
  [Routes.MARKET_COMMENTARY]: screenOf(area, 'MarketCommentary'),
  [Routes.MARKET_COMMENTARY_ARTICLE]: screenOf(area, 'MarketCommentaryArticle'),
  [Routes.INSIGHTS_DETAILS]: screenOf(area, 'InsightsDetailsPage'),
  [Routes.ADVICE_DETAILS]: screenOf(area, 'AdviceDetailsPage'),
  [Routes.VIDEO_DETAILS]: screenOf(area, 'VideoDetailsPage'),
  [Routes.MARKETING_BANNER]: screenOf(area, 'MarketingBannerScreen'),
  [ActRoutes.RESEARCH]: screenOf(area, 'ActResearchScreen'),
  [Routes.CALENDLY_WEBVIEW]: screenOf(area, 'CalendlyWebview'),
  [Routes.STANDING_INSTRUCTION_WEB_VIEW]: screenOf(area, 'StandingInstructionHelpWebview'),
  // Help and terms are for those who aren't customers yet, too.
  [Routes.FAQ]: screenOf(area, 'WealthFaqScreen', { for: 'everybody' }),
  [Routes.OVRA_WEB_VIEW]: screenOf(area, 'OvraWebview', { for: 'everybody' }),
  [Routes.WEBVIEW]: screenOf(area, 'Webview', { for: 'everybody' }),
} satisfies Screens;
