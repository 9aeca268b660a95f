// What loads together when the first of a portfolio's own screens opens.
export { ActivePortfolio, PortfolioDormant } from './portfolio-details/screen/detailsScreens';
export { FirstPortfolioLive } from './portfolio-screens/first-live/FirstPortfolioLive';
export { FutureValue } from './portfolio-screens/future-value/FutureValue';
export { CashRebatesScreen } from './portfolio-screens/lists/CashRebatesScreen';
export { Dividends } from './portfolio-screens/lists/Dividends';
export { FeesPaidNew } from './portfolio-screens/lists/FeesPaidNew';
export { PayoutHistory } from './portfolio-screens/lists/PayoutHistory';
export { RebalancingHistory } from './portfolio-screens/rebalancing/RebalancingHistory';
export { CompositionWrapper } from './portfolio-screens/composition/Composition';
export { TransactionDetailsScreen } from './transactions/details/TransactionDetailsScreen';
export { TransactionsScreen } from './transactions/list/TransactionsScreen';
export { TransferTimelineScreen } from './transactions/timeline/TransferTimelineScreen';
