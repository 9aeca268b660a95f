import { EMPLOYMENT_TYPE } from '@/constants/onboarding';
import type { UserDetails } from '@/store/user/records';
import { openEstate } from '@backend/world/customer/estate';
import { addBank, removeBank } from '@backend/world/funding/banks';
import { srsBankOf } from '@backend/world/funding/srs';

import type { Situation } from '.';

const ANSWERS: UserDetails = {
  gender: 'FEMALE',
  maritalStatus: 'MARRIED',
  race: 'OTHERS',
  birthCountry: 'Singapore',
  highestLevelOfEducation: 'DEGREE',
  residenceOwnershipStatus: 'OWNED',
  zip: '460077',
  employmentStatus: EMPLOYMENT_TYPE.EMPLOYED,
  employer: 'Harbour Logistics',
  employmentPosition: 'Planner',
  yearsOfServiceAtCurrentCompany: '6',
  employerCountry: 'Singapore',
  employerPostalCode: '469317',
  employerAddress: '12 Bedok South Road',
  annualIncome: '60,001 - 100,000',
  srsNetLiquidAsset: 'IS_BETWEEN_100001_TO_250000',
  sourceOfFunds: 'SALARY',
  proficientInEnglish: true,
  everBeenBankrupt: false,
  fundSourceToAdditionalDetails: {
    SRS: { fundSource: 'SRS', linkedToTqrlStaff: { relatedToTqrlStaff: false } },
  },
};

export const srs = {
  'SRS bank missing': (world, customer) => {
    openEstate(world, customer);
    const bank = srsBankOf(world, customer);
    if (bank) removeBank(world, customer.id, bank.id);
  },
  // Every question is asked.
  'SRS not ready': (_world, { details }) => {
    for (const key of Object.keys(ANSWERS)) Reflect.deleteProperty(details, key);
  },
  'SRS ready': (world, customer) => {
    openEstate(world, customer);
    Object.assign(customer.details, ANSWERS, { ...customer.details });
    if (srsBankOf(world, customer)) return;
    addBank(world, customer.id, {
      accountName: customer.details.name ?? '',
      accountNumber: '501234567001',
      bankName: 'OCBC',
      swiftCode: 'OCBCSGSG',
      fundSource: 'SRS',
    });
  },
} satisfies Record<string, Situation>;
