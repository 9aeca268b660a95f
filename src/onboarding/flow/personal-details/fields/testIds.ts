import { addPackage } from '@/ui/testIds';

const singaporeEditTestIds = addPackage({
  NAME: 'name',
  ALIAS_NAME: 'alias_name',
  GENDER: 'gender',
  DOB: 'dob',
  res_status: 'residential_status',
  CITIZENSHIP: 'citizenship',
  IDENTITY_NUMBER: 'identity_number',
  PASSPORT_EXPIRY: 'passport_expiry',
  COUNTRY: 'country',
  STREET: 'street',
  STATE: 'state',
  UNIT: 'unit',
  CITY: 'city',
  ZIP: 'zip',
  CONFIRM_RES_ADDRESS: 'confirm_res_address',
});

export const singaporeTestIds = {
  ...singaporeEditTestIds,
  ...addPackage({ FIRST_NAME: 'firstname', LAST_NAME: 'lastName' }),
};

export const hongKongTestIds = addPackage({
  NAME: 'name',
  GENDER: 'gender',
  DOB: 'dateOfBirth',
  res_status: 'residentialStatus',
  LOCAL_ACCOUNT: 'local_Account',
  IDENTITY_NUMBER: 'identityNumber',
  FIRST_NAME: 'firstName',
  MIDDLE_NAME: 'middleName',
  LAST_NAME: 'lastName',
  CITIZENSHIP: 'citizenship',
  ID_TYPE: 'idType',
  PASSPORT_COUNTRY: 'passportCountry',
  PASSPORT_NUMBER: 'passportNumber',
  PASSPORT_EXP_DATE: 'passportExpiryDate',
  DRIVING_LICENSE_NUMBER: 'drivingLicenseNumber',
  DRIVING_LICENSE_STATE: 'drivingLicenseState',
  DRIVING_LICENSE_ID_NO: 'drivingLicenseIdentityNumber',
  DRIVING_LINCENSE_EXP_DATE: 'drivingLicenseExpiryDate',
});

export const australianTestIds = {
  ...hongKongTestIds,
  ...addPackage({
    CHINESE_NAME: 'chineseName',
    MEDICARE_NUMBER: 'medicareNumber',
    MEDICARE_REFERENCE: 'medicareReference',
    MEDICARE_COLOR: 'medicareColor',
    MEDICARE_EXP_DATE: 'medicareExpiryDate',
  }),
};

export const australianIdentityTestIds = addPackage({
  ID_TYPE_FIELD: 'idType-field',
  DL_NUMBER_FIELD: 'drivingLicenseNumber-field',
  DL_STATE_FIELD: 'drivingLicenseState-field',
  DL_EXPIRY_DATE_FIELD: 'drivingLicenseExpiryDate-field',
});

export const addressTestIds = addPackage({
  ADDRESS: 'address',
  UNIT: 'unit',
  STREETNO: 'streetNo',
  STREET: 'street',
  CONFIRM_RESI_ADDRESS: 'confirmResidentialAddress',
  COUNTRY: 'country',
  STATE: 'state',
  ZIP: 'zip',
  SUBURB: 'suburb',
  CITY: 'city',
});

export const formTestIds = addPackage({
  IDENTITY: 'identity_caption',
  FORM: 'personal_info_form',
  FIELD: 'input_field_',
});
