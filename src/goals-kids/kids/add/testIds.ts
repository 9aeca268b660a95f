export const testIDs = {
  CONTAINER: 'container',
  NAME_TEXT_INPUT: 'name_text_input',
  DOB_INPUT: 'dob_input',
  ADD_CTA: 'add_cta',
  DELETE_CTA: 'delete_cta',
  REMOVE_CTA: 'remove_cta',
};
