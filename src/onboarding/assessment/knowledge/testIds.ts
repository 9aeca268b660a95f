/*
 * Names the elements of the knowledge pages for tests, with the shared set passed through
 * addPackage.
 */
import { addPackage } from '@/ui/testIds';

export const InvestmentKnowledgeTestIds = addPackage({
  FORM: 'inv-knw-form',
  FORM_SCROLLVIEW: 'inv-knw-form-scrollview',
  FORM_BOTTOMSHEET: 'inv-knw-form-bottomsheet',
  FORM_CAR_COMPONENT: 'inv-knw-form-car-component',
  FORM_EMAIL_COMPONENT: 'inv-knw-form-email-component',
  FORM_CKA_COMPONENT: 'inv-knw-form-cka-component',
  FORM_PRIMARY_BUTTON: 'inv-knw-form-primary-button',
  FORM_SECONDARY_BUTTON: 'inv-knw-form-secondary-button',
});

/**
 * Stays outside addPackage, so it is used exactly as written.
 */
export const FIRST_PAGE_TEST_ID = 'investmwnt-knowledge-form';
