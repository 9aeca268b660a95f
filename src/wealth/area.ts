// What loads together when the first of these screens opens.
export { ChoosePortfolioScreen } from './catalogue/select-portfolio/ChoosePortfolioScreen';
export { PortfolioLanding } from './catalogue/landing/frame/PortfolioLanding';
export { SRSScreen } from './catalogue/landing/srs/SRSScreen';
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
export { CustomPortfolioData } from './create/custom/cart/CustomCart';
export { SelectEtf } from './create/custom/list/SelectEtf';
export { AddEtf } from './create/custom/AddEtf';
export { CustomPortfolioIntro } from './create/custom/CustomPortfolioIntro';
export { ETFDetails } from './create/custom/details/ETFDetails';
export { AddPortfolioNative } from './create/summary/AddPortfolioNative';
export { CompositionScreen } from './information/composition/CompositionScreen';
export { DownsideRisk } from './information/forecast/editor/DownsideRisk';
export { EditCalculateForecast } from './information/forecast/editor/EditCalculateForecast';
export { ForecastPage } from './information/forecast/ForecastPage';
export { DividendYieldScreen } from './information/past-returns/DividendYieldScreen';
export { PastReturnsScreen } from './information/past-returns/PastReturnsScreen';
export { ThemeDetails } from './catalogue/landing/theme/ThemeDetails';
export { SelectCashPortfolioDashboardScreen } from './catalogue/choice/cash/SelectCashPortfolioDashboardScreen';
export { FundingSourceScreen } from './catalogue/choice/funding-source/FundingSourceScreen';
export { IncomeDetails } from './catalogue/choice/income/IncomeDetails';
export { SuitabilityDashboardScreen } from './catalogue/choice/suitability/SuitabilityDashboardScreen';
export { EditActivePortfolioNew } from './dashboard/portfolio-screens/edit/EditActivePortfolioNew';
export { EditPortfolioConfirm } from './dashboard/portfolio-screens/edit/EditPortfolioConfirm';
export { EditPortfolioNative } from './dashboard/portfolio-screens/edit/EditPortfolioNative';
