// What loads together when the first of a portfolio's own screens opens.
export { ActivePortfolio, PortfolioDormant } from './portfolio-details/screen/detailsScreens';
export { FirstPortfolioLive } from './portfolio-screens/first-live/FirstPortfolioLive';
export { FutureValue } from './portfolio-screens/future-value/FutureValue';
