/*
 * Default test ids shared by Amount and PortfolioValue.
 */
import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  PORTFOLIO_CARD_AMOUNT: 'portfolio_card_amount',
  PORTFOLIO_CARD_LABEL: 'portfolio_card_label',
});
