/*
 * Names the test IDs of the Hong Kong contract, one group for each part of the flow, so that
 * components and tests can share them. Each group goes through addPackage.
 */
import { addPackage } from '@/ui/testIds';

export const signContractHKTestIds = addPackage({
  CONTAINER: 'sign_contract_hk_container',
  INTRO_CONTAINER: 'intro_container',
  CONTRACT_MODAL: 'contract_modal',
});

/**
 * Used in two places: SignContractHK marks the current stage with it, and ConfirmationForm the
 * disclaimer.
 */
export const hkSignContractTestIds = addPackage({
  sign_contract_disclaimer_card: 'sign-contract-disclaimer-card',
  sign_contract_reviewed: 'sign_contract_reviewed',
  sign_contract_component: 'sign_contract_component',
});

/**
 * CONTAINER is only a default, which SignContractHK replaces with its INTRO_CONTAINER.
 */
export const hkSignContractIntroTestIds = addPackage({
  CONTAINER: 'sign_contract_intro_container',
  CAPTION: 'sign_contract_intro_caption',
  DESCRIPTION: 'sign_contract_intro_description',
  CONTRACTS_LIST: 'sign_contract_intro_contracts_list',
});

/**
 * Belongs to the reader inside the sheet; the sheet itself carries CONTRACT_MODAL.
 */
export const PdfPopupTestId = addPackage({
  CONTAINER: 'pdf_popup_container',
  DOWN_ICON: 'down_icon',
  BANNER: 'banner_text',
  DISMISS_CTA: 'dismiss_cta',
  CONFIRM_CTA: 'confirm_cta',
});

export const hkSignContractConfirmationFormTestIds = addPackage({
  sign_contract_reviewed_container: 'sign_contract_reviewed_container',
  sign_contract_reviewed_confirmation_checkbox: 'sign_contract_reviewed_confirmation_checkbox',
  sign_contract_reviewed_legal_name_input: 'sign_contract_reviewed_legal_name_input',
  sign_contract_go_back_to_contract_cta: 'sign_contract_go_back_to_contract_cta',
  sign_contract_proceed_cta: 'sign_contract_proceed_cta',
});
