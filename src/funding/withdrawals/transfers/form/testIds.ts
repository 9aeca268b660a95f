import { addPackage } from '@/ui/testIds';

export const transferFormTestIDs = addPackage({
  SUBMIT_CTA: 'transfer_submit_cta',
  TRANSFER_AMOUNT_VALIDATION: 'transfer_amount_validation',
  TRANSFER_TO_AMOUNT: 'transfer_to_amount',
  TRADE_TRANSFER_FIELD: 'trade_transfer_field',
  CHOOSE_PORTFOLIO_CTA: 'choose_portfolio_cta',
});

export const reviewTestIDs = addPackage({
  CONFIRM_CTA: 'submit_cta',
  CURRENCY_VALUE: 'currency_value',
  FROM_PORTFOLIO_NAME: 'from_portfolio_name',
  TO_PORTFOLIO_NAME: 'to_portfolio_name',
  FROM_PORTFOLIO_TYPE: 'from_portfolio_type',
  TO_PORTFOLIO_TYPE: 'to_portfolio_type',
});

export const transferFieldTestIDs = addPackage({ FROM_PORTFOLIO_NAME: 'from_portfolio_name' });
