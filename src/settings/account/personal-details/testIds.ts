import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  DETAILS_CONTAINER: 'details_container',
  FIELDS_CONTAINER: 'fields_container',
  SECTION_DATA_CONTAINER: 'section_data_container',
  TITLE_CONTAINER: 'title_container',
  CONTACT_CARD_HEADING: 'contact_card_heading',
  EMAIL_CONTACT: 'email_contact',
  MOBILE_CONTACT: 'mobile_contact',
  EDIT_CONTACT: 'edit_contact',
});
