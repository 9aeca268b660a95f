// What the other tabs show, and Australia's first page. It loads when the first page rests, or when one of these opens.
export { ActHomeScreen } from './brokerage/ActHomeScreen';
export { AccountToOpen } from './brokerage/header/AccountToOpen';
export { ProductLineHome } from './combined/onboarding/ProductLineHome';
export { ConnectPageWithHeader, WealthConnectPage } from './connect/WealthConnectPage';
export { MenuScreen } from './menu/MenuScreen';
export { NotificationsScreen } from './notifications/NotificationsScreen';
export { PollPopups } from './polls/PollPopups';
export { PortfolioOverview } from './portfolios/overview/PortfolioOverview';
export { PortfolioCardsScreen } from './portfolios/PortfolioCardsScreen';
export { WealthHomePopups } from './portfolios/reviews/WealthHomePopups';
