// What loads together when the first of these screens opens.
export { ChoosePortfolioScreen } from './catalogue/select-portfolio/ChoosePortfolioScreen';
export { PortfolioInformation } from './information/PortfolioInformation';
export { SelectThemePortfolio } from './create/recommender/basket/SelectThemePortfolio';
export {
  InvestmentBreakdownScreen,
  RecNoRisk,
  RecommenderIntroScreen,
  RecommenderSuccessScreen,
  RiskPreferenceRecommenderScreen,
  SavingManagementScreen,
  TimeHorizonScreen,
} from './create/recommender/quiz/QuizScreens';
export { RecommenderResultsScreen } from './create/recommender/results/RecommenderResultsScreen';
export { PortfolioOverviewDashboard } from './create/confirm/guaranteed/PortfolioOverviewDashboard';
export { PreOverviewDashboardScreen } from './create/confirm/guaranteed/PreOverviewDashboardScreen';
export { ConfirmPortfolioNative } from './create/confirm/portfolio/ConfirmPortfolioNative';
export { LockInConfirmationScreen } from './create/lock-in/LockInConfirmationScreen';
export { LockInSuccessScreen } from './create/lock-in/LockInSuccessScreen';
export { AddEtf } from './create/custom/AddEtf';
export { CustomPortfolioIntro } from './create/custom/CustomPortfolioIntro';
export { ETFDetails } from './create/custom/details/ETFDetails';
