import { addPackage } from '@/ui/testIds';

export const TrustedContactSectionTestIDs = addPackage({ CONTAINER: 'TRUSTED_CONTACT_CONTAINER' });

/** The form of the trusted contact. */
export const FormTestIDs = addPackage({
  FIRST_NAME: 'tc_first_name',
  LAST_NAME: 'tc_last_name',
  EMAIL: 'tc_email',
  MOBILE: 'tc_mobile',
  COUNTRY: 'tc_country',
  STREET: 'tc_street',
  CITY: 'tc_city',
  STATE: 'tc_state',
  POSTAL_CODE: 'tc_postal_code',
  EDIT: 'tc_edit',
  SAVE: 'tc_save',
});
