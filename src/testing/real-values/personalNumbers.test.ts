import { type StepKey, StepKeys } from '@/constants/stepKeys';
import { startTexts } from '@/localisation/singapore';
import type { TaxSetting, TaxValues } from '@/onboarding/declarations/tax/residencies';
import { getPayloadValues } from '@/onboarding/declarations/tax/taxRecords';
import { getErrors, isValidDetails } from '@/onboarding/declarations/tax/taxRules';
import { australianEditRules } from '@/onboarding/flow/personal-details/rules/australia';
import type { UserDetails } from '@/store/user/records';
import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';

// Numbers as cards and letters print them, and the slips that people make. Each row meets the forms and the backend.

const { errors } = startTexts;
const customers = { sg: 'arjun', hk: 'jason', au: 'liam' } as const;
type Region = keyof typeof customers;

async function tell(region: Region, userDetails: UserDetails, currentStep?: StepKey) {
  const backend = createBackend();
  const id = customers[region];
  backend.putAtStep(id, { step: StepKeys.TAX_RESIDENCY });
  const app = await logIn(backend, id);
  const answer = await app('ACCOUNT_KYC_DETAILS', { currentStep, userDetails });
  return { isTaken: answer.status === 200, details: backend.customer(id).details };
}

/** What the form thinks of a number, and what the service does with it. */
async function declare(region: Region, country: string, tin: string) {
  const setting: TaxSetting = {
    region,
    isMyInfo: false,
    isUnified: false,
    isRemediationPopup: false,
    insistsOnTin: true,
  };
  const isFileNumber = region === 'au' && country === 'Australia';
  const values: TaxValues = {
    usTaxResident: false,
    additionalResidency: isFileNumber ? [] : [{ country, tin, tinAvailablity: true }],
    ...(isFileNumber && { tfn: tin }),
  };
  const taxInformation = getPayloadValues(values, setting);
  const { isTaken, details } = await tell(region, { taxInformation }, StepKeys.TAX_RESIDENCY);
  return {
    isOffered: isValidDetails(values, getErrors(values, setting, errors), setting),
    isTaken,
    kept: details.taxInformation?.at(-1)?.tin,
  };
}

test.each<[Region, string, string, string]>([
  ['sg', 'Singapore', 'S1234567D', 'S1234567D'],
  ['sg', 'Singapore', 'm1234567k', 'M1234567K'],
  ['sg', 'Hong Kong', 'A123456(3)', 'A123456(3)'],
  ['sg', 'Australia', '123 456 782', '123456782'],
  ['sg', 'India', 'ACUPA7085R', 'ACUPA7085R'],
  ['sg', 'China', '11010519491231002X', '11010519491231002X'],
  ['sg', 'China', 'C2023156000000001A', 'C2023156000000001A'],
  ['sg', 'Japan', '1234 5678 9018', '123456789018'],
  ['sg', 'United Kingdom', 'QQ 12 34 56 C', 'QQ123456C'],
  ['sg', 'South Korea', '971013-9019902', '9710139019902'],
  ['sg', 'Thailand', '1-2345-45678-78-1', '1234545678781'],
  ['sg', 'New Zealand', '49-091-850', '49091850'],
  ['sg', 'Malaysia', '770305-02-1234', '770305021234'],
  ['hk', 'Hong Kong', 'AB 987654(3)', 'AB987654(3)'],
  ['hk', 'Macau', '5123456(7)', '51234567'],
  ['hk', 'Germany', '181/815/08155', '18181508155'],
  ['hk', 'Brazil', '390.533.447-05', '39053344705'],
  ['hk', 'Switzerland', '756.9217.0769.85', '7569217076985'],
  ['hk', 'Singapore', '201912345K', '201912345K'],
  ['au', 'Australia', '123 456 782', '123456782'],
  ['au', 'Australia', '123-456-77', '12345677'],
  ['au', 'New Zealand', '136-410-132', '136410132'],
])('in the app for %s, %s’s %s is sent as %s', async (region, country, printed, kept) =>
  expect(await declare(region, country, printed)).toEqual({ isOffered: true, isTaken: true, kept }),
);

test.each<[Region, string, string]>([
  ['sg', 'Singapore', 'S1234567E'],
  ['sg', 'Singapore', 'S1234576D'],
  ['sg', 'Singapore', 'M1234567X'],
  ['sg', 'Hong Kong', 'A123456(7)'],
  ['sg', 'Australia', '123 456 789'],
  ['hk', 'Hong Kong', 'A123465(3)'],
  ['hk', 'Singapore', 'S1234567E'],
  ['hk', 'Australia', '123 465 782'],
  ['au', 'Australia', '123 456 789'],
  ['au', 'Australia', '123 456 78'],
  ['au', 'Singapore', 'S1234567E'],
])('in the app for %s, a slip in %s’s %s shows', async (region, country, typed) =>
  expect(await declare(region, country, typed)).toMatchObject({ isOffered: false, isTaken: false }),
);

// Here the service's refusal stands under the field.
test.each<[Region, string, boolean]>([
  ['sg', 'S1234567D', true],
  ['sg', 'T1234567J', true],
  ['sg', 'F1234567N', true],
  ['sg', 'G1234567X', true],
  ['sg', 'M1234567K', true],
  ['sg', 'M5012345J', true],
  ['sg', 'M1234567X', false],
  ['sg', 'S1234657D', false],
  ['sg', 's 1234567 d', true],
  ['sg', 'S 1234657 D', false],
  ['hk', 'AB987654(3)', true],
  ['hk', 'AB 987654 (3)', true],
  ['hk', 'AB987645(3)', false],
])('in the app for %s, the card number %s is taken: %s', async (region, identityNumber, isTaken) =>
  expect(await tell(region, { identityNumber })).toMatchObject({ isTaken }),
);

test.each([
  ['2123456701', true],
  ['2428778132', true],
  ['2123456711', false],
  ['2124356701', false],
  ['7123456751', false],
])('the Medicare number %s is taken: %s', async (medicareNumber, isTaken) => {
  const rules = australianEditRules.getValidations({ errors, countryName: 'Australia' });
  const check = () =>
    rules.validateSyncAt('medicareNumber', { idType: 'MEDICARE', medicareNumber });
  if (isTaken) expect(check()).toBe(medicareNumber);
  else expect(check).toThrow(errors.personal_detail.medicare_number_text);
  expect(await tell('au', { medicareInformation: { medicareNumber } })).toMatchObject({ isTaken });
});
