import type { TaxEntry } from '@/store/user/records';
import { listOf, read, record, text } from '@backend/http/read';
import { service } from '@backend/http/service';
import { saveDetails } from '@backend/world/customer/onboarding/sections';

const { patch } = service('backend');

patch('TAX_INFO_UPDATE', ({ customer, body }) => {
  const entry = (value: unknown) => {
    read(value, { taxResidenceCountry: text });
    return record(value) as unknown as TaxEntry;
  };
  const { taxInformation } = read({ taxInformation: body }, { taxInformation: listOf(entry) });
  // The unified form doesn't ask the US question: what was declared with the contract stays.
  const isAboutUs = ({ taxResidenceCountry }: TaxEntry) => taxResidenceCountry === 'US';
  const declared = taxInformation.some(isAboutUs) ? [] : (customer.details.taxInformation ?? []);
  saveDetails(customer, { taxInformation: [...declared.filter(isAboutUs), ...taxInformation] });
  customer.isTaxUpdateDue = false;
  return { userDetails: customer.details };
});

const employment = [
  'employmentStatus',
  'occupation',
  'employer',
  'employerAddress',
  'employmentSector',
  'employmentPosition',
  'annualIncome',
  'totalInfoWorth',
  'netLiquidAsset',
  'sourceOfWealth',
  'otherSourceOfWealth',
];

patch('EMPLOYMENT_INFO_UPDATE', ({ customer, body }) => {
  const sent = Object.entries(record(body)).filter(([name]) => employment.includes(name));
  saveDetails(customer, Object.fromEntries(sent));
  return { userDetails: customer.details };
});
