/*
 * Registers the test ids of the main containers of the photo screens, so that screens and tests
 * share one spelling.
 */
import { addPackage } from '@/ui/testIds';

export const SelectIdentityVerificationTestIds = addPackage({
  MAIN_CONTAINER: 'select_identity_verification_screen_main_container',
});

export const IdentityVerificationDisclaimerTestIds = addPackage({
  MAIN_CONTAINER: 'id_verification_disclaimer_main_container',
});

export const IdentityReverificationTestIds = addPackage({
  MAIN_CONTAINER: 'identity_reverification_screen_main_container',
});
