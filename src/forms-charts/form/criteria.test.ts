import { evalOp, evalOpsList, type FieldCriterion, isFormPrefilled } from './criteria';

const values = {
  status: 'Employed',
  wealth: ['Employment', 'Other'],
  none: [],
  amount: 0,
  'residency.0.country': 'Singapore',
};

test.each<[FieldCriterion, boolean]>([
  [{ key: 'status', op: 'IN', values: ['Employed', 'Retired'] }, true],
  [{ key: 'status', op: 'NOT', values: ['Employed'] }, false],
  [{ key: 'citizen', op: 'IN', values: [undefined, 'citizen'] }, true],
  [{ key: 'wealth', op: 'IN', values: ['Other'] }, true],
  [{ key: 'wealth', op: 'NOT', values: ['Other'] }, true],
  [{ key: 'amount', op: 'NULL' }, true],
  [{ key: 'none', op: 'NULL' }, false],
  [{ key: 'residency.0.country', op: 'NOT_NULL' }, true],
  [{ key: 'status', op: 'LIKE' as 'IN', values: ['Employed'] }, false],
])('%j: %s', (criterion, expected) => expect(evalOp(values, criterion)).toBe(expected));

test('one criterion of a list is enough, and only counts while its own list holds', () => {
  // Opens the income for those who have no sector.
  const disabled: FieldCriterion[] = [
    { key: 'status', op: 'NULL' },
    { key: 'sector', op: 'NULL', when: [{ key: 'status', op: 'IN', values: ['Employed'] }] },
  ];
  expect(evalOpsList(disabled, {})).toBe(true);
  expect(evalOpsList(disabled, { status: 'Employed' })).toBe(true);
  expect(evalOpsList(disabled, { status: 'Employed', sector: 'Health' })).toBe(false);
  expect(evalOpsList(disabled, { status: 'Retired' })).toBe(false);
});

test.each([
  [{ initialValues: { name: '', wealth: [], country: null, city: undefined } }, false],
  [{ initialValues: { name: '', isResident: false } }, true],
  [{ initialValues: { country: 'Singapore' }, defaultIgnoredFields: ['country'] }, false],
  [{ initialValues: { country: 'Singapore' }, fields: [{ name: 'city' }, {}] }, false],
])('a form that starts with %j is prefilled: %s', (start, expected) =>
  expect(isFormPrefilled(start)).toBe(expected),
);
