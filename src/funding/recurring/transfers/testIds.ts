import { addPackage } from '@/ui/testIds';

export const standingInstructionTestIDs = addPackage({
  SOURCE: 'recur_source',
  DESTINATION: 'recur_destination',
  AMOUNT: 'recur_amount',
  FREQUENCY: 'recur_frequency_field',
  DAY: 'recur_day_field',
  SELECT_PORTFOLIO: 'select_portfolio',
  SETUP_CTA: 'recur_setup_cta',
  DELETE_CTA: 'recur_delete_cta',
});
