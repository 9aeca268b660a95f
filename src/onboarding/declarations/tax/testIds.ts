import { addPackage } from '@/ui/testIds';

export const testIDs = addPackage({
  TAX_INFO: 'TAX_INFO',
  US_RESIDENCE_POPUP: 'US_RESIDENCE_POPUP',
  CONTAINER: 'container',
  SELECT_COUNTRY_DROPDOWN_TITLE: 'select_country_dropdown_title',
  SELECT_COUNTRY_DROPDOWN: 'select_country_dropdown',
});

/** Of the fields. Hong Kong's forms name two of them differently. */
export const testIds = addPackage({
  TAX_INFO: 'taxinfo',
  US_RESIDENT: 'usTaxResidentRadio',
  SELECT_COUNTRY: 'select_country_input',
  COUNTRY_DROPDOWN: 'countrydropdown',
  TIN: 'tin',
  TIN_INPUT: 'tininput',
  TFN: 'tfn',
  TIN_AVAILABILITY: 'tin_availability',
  NO_TIN_REASON: 'no_tin_reason',
  TIN_UNAVAILABLE_REASON: 'tin_unavailable_reason',
  TIN_UNAVAILABLE_OTHER_REASON: 'tin_unavailable_other_reason',
});
