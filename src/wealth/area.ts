// What loads together when the first of these screens opens.
export { ChoosePortfolioScreen } from './catalogue/select-portfolio/ChoosePortfolioScreen';
export { PortfolioInformation } from './information/PortfolioInformation';
