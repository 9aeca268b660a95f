import { additionalResidencyPayload, additionalResidencyValue } from './taxResidency';

const country = 'Japan';
const unobtainable = 'Unable to obtain a TIN or equivalent number';
const sent = { taxResidenceCountryAvailablity: 'yes', taxResidenceCountry: country };

test.each([
  [
    { tinAvailablity: true, tin: 'ab1' },
    { tinAvailablity: 'yes', tin: 'AB1' },
  ],
  [{}, { tinAvailablity: 'no' }],
  [
    { tinAvailablity: false, reason: 'Not a tax resident', tinUnavailabilityReason: 'Others' },
    {
      tinAvailablity: 'no',
      reason: 'Not a tax resident',
      tinUnavailabilityOtherReason: undefined,
    },
  ],
  [
    {
      tinAvailablity: false,
      reason: unobtainable,
      tinUnavailabilityReason: 'Others',
      tinUnavailabilityOtherReason: 'moving',
    },
    {
      tinAvailablity: 'no',
      reason: unobtainable,
      tinUnavailabilityReason: 'Others',
      tinUnavailabilityOtherReason: 'moving',
    },
  ],
])('Singapore and Hong Kong send %j as %j', (record, entry) => {
  expect(additionalResidencyPayload.sg({ country, ...record })).toStrictEqual({
    ...sent,
    ...entry,
  });
  expect(additionalResidencyPayload.hk({ country, ...record })).toStrictEqual({
    ...sent,
    ...entry,
  });
});

test('Australia sends the number as typed and one reason', () => {
  const record = { country, tin: 'ab1', reason: 'x', tinUnavailabilityReason: 'Others' };
  expect(additionalResidencyPayload.au({ ...record, tinAvailablity: false })).toEqual({
    ...sent,
    tinAvailablity: 'no',
    tin: 'ab1',
    tinUnavailabilityReason: 'Others',
  });
  expect(Object.keys(additionalResidencyValue.au(2, record))).toEqual([
    'additionalResidency.2.country',
    'additionalResidency.2.tin',
    'additionalResidency.2.tinAvailablity',
    'additionalResidency.2.tinUnavailabilityReason',
  ]);
});
