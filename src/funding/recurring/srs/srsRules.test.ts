import { validateAmount } from './deposit/validateAmount';
import { type DetailValues, fieldsVisibility } from './details/detailFields';
import { getFormValidations } from './details/getFormValidations';
import { toUserDetails } from './details/toUserDetails';

const texts = {
  required: 'required',
  invalid_character: 'invalid',
  tin_invalid_text: 'slip',
  decimal_places: 'decimals',
  min_amount: 'from {{value}}',
  max_amount: 'up to {{value}}',
  zip_length_too_short_text: 'short',
  zip_exceeds_max_characters_text: 'long',
};

test.each([
  ['', 'required'],
  ['abc', 'invalid'],
  ['49.99', 'from 50'],
  ['50', null],
  ['1000000000', null],
  ['1000000000.01', 'up to 1,000,000,000'],
  ['1 000', 'invalid'],
  ['100.555', 'decimals'],
  ['100.500', null],
])('the amount "%s": %s', (text, error) => {
  expect(validateAmount(text, texts)).toEqual({ isValid: error === null, error });
});

const job = { employmentStatus: 'Employed', employer: 'Harbour', employerCountry: 'Singapore' };
const idle = { employmentStatus: 'Not employed' };

test.each<[DetailValues, string | undefined]>([
  [{ ...job, employerPostalCode: '123456' }, undefined],
  [{ ...job, employerPostalCode: '12345' }, 'short'],
  [{ ...job, employerPostalCode: '1234567' }, 'long'],
  [{ ...job, employerPostalCode: '12345a' }, 'invalid'],
  [{ ...job, employerCountry: 'Japan', employerPostalCode: '1' }, undefined],
  [{ ...job, employerCountry: 'Japan', employer: '  ' }, 'required'],
  [{ ...idle, isPreviouslyEmployed: false }, undefined],
  [{ ...idle, isPreviouslyEmployed: true }, 'required'],
  [{ employmentStatus: 'Student', isPreviouslyEmployed: true }, undefined],
  [{ taxResident: true, tin: 'M1234567K' }, undefined],
  [{ taxResident: true, tin: 'M1234567X' }, 'slip'],
])('the answers %j: %s', async (values, message) => {
  const shown = fieldsVisibility(['NAME_OF_EMPLOYER', 'POSTAL_CODE_OF_EMPLOYER', 'NRIC_FIN']);
  const found = await getFormValidations(texts, shown, true)
    .validate(values)
    .then(
      () => undefined,
      (error: Error) => error.message,
    );
  expect(found).toBe(message);
});

const both = { employer: 'Now', previousEmployer: 'Then', previousEmployerPostalCode: '123456' };
const tax = { taxResidenceCountry: 'Singapore', tin: 'S1' };

test.each<[DetailValues, string[], object]>([
  [{ ...both, employmentStatus: 'Student' }, [], {}],
  [{ ...both, ...idle, isPreviouslyEmployed: false }, [], { isPreviouslyEmployed: false }],
  [
    { ...both, employmentStatus: 'Retired' },
    [],
    { previousEmployer: 'Then', previousEmployerPostalCode: null },
  ],
  [
    { sourceOfFunds: 'SALARY', sourceOfFundsIfOthersSelected: 'Won' },
    ['SOURCE_OF_FUNDS'],
    { sourceOfFunds: 'SALARY', sourceOfFundsIfOthersSelected: '' },
  ],
  [{ taxResident: true }, [], {}],
  [{ taxResident: false }, ['TAX_RESIDENT_SINGAPORE'], { additionalTaxInformation: null }],
  [{ taxResident: true }, ['TAX_RESIDENT_SINGAPORE'], { additionalTaxInformation: tax }],
])('what is sent for %j, asked for %j', (values, codes, sent) => {
  expect(toUserDetails(values, fieldsVisibility(codes), 'S1')).toEqual({
    employmentStatus: values.employmentStatus,
    annualIncome: null,
    srsNetLiquidAsset: null,
    ...sent,
  });
});
