import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  CONTAINER: 'edit_info_container',
  SUBMIT_BUTTON: 'submit_button',
});

export const EmploymentDetailsUpdateTestIds = addPackage({
  CONTAINER: 'CONTAINER',
  SUBMIT_BUTTON: 'SUBMIT_BUTTON',
  FOOTER: 'FOOTER',
});
