import { addPackage } from '@/ui/testIds';

export const introTestIds = addPackage({
  CONTAINER: 'container',
  TPQ_TEXT: 'tpq_text',
  TP_DESC: 'tp_desc',
  LEARN_MORE: 'learn_more',
  TP_STEPS: 'tp_steps',
  LEARN_MORE_POPUP: 'learn_more_popup',
  TITLE_TEXT: 'title_text',
  DESC_TEXT: 'desc_text',
  STEPPER_COMPONENT: 'stepper_component',
  ICON_BOX: 'ICON_BOX',
  STEPPER_TITLE: 'stepper_title',
  STEPPER_DESC: 'stepper_desc',
});

export const learnMoreTestIds = addPackage({
  CONTAINER: 'container',
  TITLE: 'title',
  DESCRIPTION: 'description',
});

export const chosenPortfolioTestIds = addPackage({
  CONTAINER: 'container',
  CHOSEN_PORTFOLIO: 'chosen_portfolio',
  CHOSEN_PORTFOLIO_NAME: 'chosen_portfolio_name',
  MANAGE_FUNDS_TEXT: 'manage_funds_text',
  LEARN_MORE_CTA: 'learn_more_cta',
});
