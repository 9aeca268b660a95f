import { addPackage } from '@/ui/testIds';

/** Hong Kong and Australia, in both designs. */
export const testIds = addPackage({
  EMP_STATUS: 'employmentStatus',
  OCCUPATION: 'occupation',
  EMPLOYER: 'employer',
  EMP_ADDRESS: 'employerAddress',
  ANNUAL_INCOME: 'annualIncome',
  TOTAL_WORTH: 'totalInfoWorth',
  EMP_SECTOR: 'employmentSector',
});

const singapore = {
  EMP_STATUS: 'emp_status',
  OCCUPATION: 'occupation',
  EMPLOYER: 'employer',
  EMP_ADDRESS: 'employer_address',
  EMP_SECTOR: 'emp_sector',
  EMP_POSITION: 'emp_position',
  WEALTH_SOURCE: 'wealth_source',
  OTHER_SOURCE: 'other_source',
};

export const singaporeTestIds = {
  older: addPackage({ ...singapore, ANN_INCOME: 'ann_income', TOTAL_INFO: 'total_info' }),
  newer: addPackage({
    ...singapore,
    ANN_INCOME: 'annual_income',
    TOTAL_INFO: 'net_liquid_assests',
  }),
};
