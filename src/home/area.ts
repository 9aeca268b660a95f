// What loads together when the first of these screens opens.
export { ActHomeScreen } from './brokerage/ActHomeScreen';
export { CommonHomeScreen } from './combined/CommonHomeScreen';
export { ProductLineHome } from './combined/onboarding/ProductLineHome';
export { ConnectPageWithHeader, WealthConnectPage } from './connect/WealthConnectPage';
export { CommonHomeContainerHK } from './hong-kong/CommonHomeContainerHK';
export { MenuScreen } from './menu/MenuScreen';
export { NotificationsScreen } from './notifications/NotificationsScreen';
export { PollPopups } from './polls/PollPopups';
export { PortfolioOverview } from './portfolios/overview/PortfolioOverview';
export { PortfolioCardsScreen } from './portfolios/PortfolioCardsScreen';
export { WealthHomePopups } from './portfolios/reviews/WealthHomePopups';
