// What loads together when the first of these screens opens.
export { ActResearchScreen } from './knowledge/ActResearchScreen';
export { Education } from './knowledge/Education';
export { AdviceDetailsPage } from './pages/AdviceDetailsPage';
export { ArticleTextPage } from './pages/ArticleTextPage';
export { CategoryDetails } from './pages/CategoryDetails';
export { InsightsDetailsPage } from './pages/InsightsDetailsPage';
export { MagazineArticlePage } from './pages/MagazineArticlePage';
export { MarketCommentary } from './pages/MarketCommentary';
export { MarketCommentaryArticle } from './pages/MarketCommentaryArticle';
export { MarketingBannerScreen } from './pages/MarketingBannerScreen';
export { VideoDetailsPage } from './pages/VideoDetailsPage';
export { CalendlyWebview } from './webviews/CalendlyWebview';
export { OvraWebview } from './webviews/OvraWebview';
export { StandingInstructionHelpWebview } from './webviews/StandingInstructionHelpWebview';
export { WealthFaqScreen } from './webviews/WealthFaqScreen';
export { Webview } from './webviews/Webview';
