/*
 * Checks the tax form version and the residencies that the two signature builders give, and how
 * earlier regulatory answers are merged in. Each row of the table runs through both functions,
 * because the second builds on the first and has to keep its version.
 */
import type { TaxEntry, UserDetails } from '@/store/user/records';

import { getSignature, getSignatureWithDeclarations } from './signing';

/**
 * A residency answered with yes. For 'US' this alone makes a US person, as the row with version 9
 * shows.
 */
const residency = (taxResidenceCountry: string): TaxEntry => ({
  taxResidenceCountry,
  taxResidenceCountryAvailablity: 'yes',
  tin: '1',
  tinAvailablity: 'yes',
});
const [home, us] = [residency('Singapore'), residency('US')];
/**
 * Written out instead of imported, so that the test pins the exact entry the signature adds.
 */
const notUs: TaxEntry = {
  taxResidenceCountry: 'US',
  taxResidenceCountryAvailablity: 'no',
  tin: '',
  tinAvailablity: '',
};

// `[home]` becomes `[notUs, home]`, while `[home, notUs]` keeps its order and gains nothing.
test.each<[string, UserDetails, number, TaxEntry[]]>([
  ['no residency', {}, 8, [notUs]],
  ['one residency', { taxInformation: [home] }, 8, [notUs, home]],
  ['the US entry is there, but not first', { taxInformation: [home, notUs] }, 8, [home, notUs]],
  ['a US resident', { taxInformation: [home, us] }, 9, [home, us]],
  ['a US citizen', { citizenship: 'United States', taxInformation: [home] }, 9, [home]],
])('tax form and residencies: %s', (_, details, wBenVersion, taxInformation) => {
  expect(getSignature(details).wBenVersion).toBe(wBenVersion);
  // Other keys are ignored here, but arrays have to match in length and order, so a doubled entry
  // fails.
  expect(getSignatureWithDeclarations(details)).toMatchObject({
    wBenVersion,
    userDetails: { taxInformation },
  });
});

test('a declared yes stays, and only missing answers become no', () => {
  const regulatoryInformation = {
    isRelatedToCompany: true,
    relatedToCompanyDetails: 'Acme',
    isPoliticallyExposed: true,
    pepDetails: 'Judge',
  };
  expect(getSignatureWithDeclarations({}, { regulatoryInformation }).financialAssessment).toEqual({
    regulatoryInformation: {
      ...regulatoryInformation,
      affiliatedWithStockExchange: false,
      isPoliticallyExposed: false,
      pepDetails: '',
    },
  });
});
