import { startTexts } from '@/localisation/singapore';

import { type Contact, getChanges, isUnchanged, validate } from './contact';

const { errors } = startTexts;
const stored: Contact = {
  email: 'mei@demo.example',
  countryCode: '+65',
  mobileNumber: '81234567',
};

test.each([
  [{ email: ' ' }, { email: errors.required_text }],
  [{ email: 'mei@demo' }, { email: errors.email_text }],
  [{ email: 'mei@demo.example ' }, { email: errors.email_text }],
  [{ mobileNumber: '' }, { mobile: errors.required_text }],
  [{ mobileNumber: '012' }, { mobile: errors.mobile.begins_with_zero_text }],
  [{ mobileNumber: '8123+4567' }, { mobile: errors.mobile.invalid_characters_text }],
  [{ mobileNumber: '8123 4567' }, {}],
  [{ countryCode: '+61', mobileNumber: '0412 345 678' }, {}],
  [{ countryCode: '+61' }, { mobile: errors.mobile.invalid_number_text }],
  [{ countryCode: '+225', mobileNumber: '07 12 34 56 78' }, {}],
  [{ mobileNumber: '81234' }, { mobile: errors.length_too_short_text }],
  [{ mobileNumber: '8'.repeat(16) }, { mobile: errors.exceeds_max_characters_text }],
  [{}, {}],
])('%j is told %j', (changes, expected) => {
  expect(validate({ ...stored, ...changes }, stored, errors)).toEqual({
    email: undefined,
    mobile: undefined,
    ...expected,
  });
});

test.each([
  [{ email: 'MEI@demo.example' }, true, {}],
  [{ email: 'MEI@demo.example', mobileNumber: '81112222' }, false, { phone: '+65-81112222' }],
  [{ email: 'lim@demo.example' }, false, { email: 'lim@demo.example' }],
  [{ countryCode: '+852' }, false, { phone: '+852-81234567' }],
  [{ mobileNumber: '81112222' }, false, { phone: '+65-81112222' }],
  [{ mobileNumber: '8123 4567' }, true, {}],
  [{ countryCode: '+61', mobileNumber: '0412 345 678' }, false, { phone: '+61-412345678' }],
  [{ countryCode: '+225', mobileNumber: '07 12 34 56 78' }, false, { phone: '+225-0712345678' }],
])('after %j: unchanged %s, codes for %j', (changes, unchanged, codes) => {
  const contact = { ...stored, ...changes };
  expect(isUnchanged(contact, stored)).toBe(unchanged);
  expect(getChanges(contact, stored)).toEqual(codes);
});
