export const testIDs = {
  CONTAINER: 'child_card_container',
  CHILD_NAME: 'child_name_view',
  CHILD_DOB: 'child_dob_view',
  EDIT_CTA: 'edit_cta',
};

export const ManageFamilyContainerTestIds = {
  CONTAINER: 'manage_family_container',
  ADD_CHILD_CTA: 'add_child_cta',
  SELECT_CTA: 'select_cta',
};
