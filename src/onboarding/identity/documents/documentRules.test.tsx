import { LocalizedStrings } from '@/localisation/strings';
import type { DocumentFieldValue } from '@/onboarding/identity/upload/kycDocuments';

import { getFollowingValues, isInvalid } from './documentRules';
import * as identity from './identityForm';
import * as residency from './residencyForm';

const { errors } = LocalizedStrings;
const doc = { docType: 'identity', data: { url: 'a' } };

test.each([
  [{ frontUpload: doc, backUpload: null, isResidencyChecked: true }, false, true],
  [{ frontUpload: doc, backUpload: doc, residentialUpload: null }, true, true],
  [{ frontUpload: doc, residentialUpload: null, confirmResidentialAddress: true }, false, false],
  [{ frontUpload: doc, confirmResidentialAddress: false }, true, true],
  [{ idProof: 'PASSPORT', frontUploadId: doc, backUploadId: '' }, false, false],
  [{ idProof: 'DRIVING_LICENSE', frontUploadId: doc, backUploadId: '' }, true, true],
])('what is missing in %j', (values, newer, older) => {
  expect([isInvalid.newer(values), isInvalid.older(values)]).toEqual([newer, older]);
});

test("Hong Kong's proof takes the kind that was chosen last", () => {
  expect(
    getFollowingValues('addressProof', { addressProof: 'BANK_STATEMENT', residentialUpload: doc }),
  ).toMatchObject({
    residentialUpload: { data: { url: 'a', type: 'BANK_STATEMENT' } },
  });
});

const otherDocument = { identityNumber: '', frontUpload: null, backUpload: null };
test.each([
  ['pr', 'citizen', { citizenship: 'Singapore' }],
  ['fr', 'citizen', { citizenship: 'Singapore', ...otherDocument }],
  ['citizen', 'pr', { citizenship: '' }],
  ['citizen', 'fro', { citizenship: '', passportExpiryDate: '', ...otherDocument }],
])('from the status %p to %p', (before, status, changes) => {
  expect(identity.getValuesForStatus(status, before, 'Singapore')).toEqual(changes);
});

test("the government's details fill only stored gaps, and its date goes back as it came", () => {
  const values = identity.getInitialValues(
    { identityNumber: 'G1234567X', passExpiryDate: '' },
    { residentialStatus: 'fr' },
    {},
    { identityNumber: 'other', passExpiryDate: '2040-12-31', name: 'Arjun' },
  );
  expect(values).toEqual({
    identityNumber: 'G1234567X',
    passExpiryDate: '31/12/2040',
    residentialStatus: 'fr',
  });
  expect(identity.getPayloadValues(values).passExpiryDate).toBe('2040-12-31');
});

test.each([
  ['citizen', 'card.jpg'],
  ['fro', undefined],
])('a card that was uploaded before is offered to the status "%s" as %s', (status, name) => {
  const card = { url: '1', name: 'card.jpg', size: '1 MB', deleted: false, type: 'NRIC' };
  const documents = { identity: [{ ...card, side: 'FRONT' as const }] };
  const { frontUpload } = identity.getInitialValues({}, { residentialStatus: status }, documents);
  expect((frontUpload as DocumentFieldValue | null)?.data.name).toBe(name);
});

test.each([
  [{}, true],
  [{ identityNumber: 'G123' }, false],
  [{ identityNumber: '     ' }, false],
  [{ passExpiryDate: '01/01/2020' }, false],
  [{ passExpiryDate: '01/01/2020', residentialStatus: 'pr' }, true],
  [{ frontUpload: undefined }, false],
])('an identity with %j is valid: %p', (changes, isValid) => {
  const values = {
    residentialStatus: 'fr',
    citizenship: 'India',
    identityNumber: 'G1234567X',
    passExpiryDate: '31/12/2099',
    frontUpload: doc,
  };
  expect(identity.getValidations(errors).isValidSync({ ...values, ...changes })).toBe(isValid);
});

test.each([
  [{ country: 'Singapore', zip: '048616' }, true],
  [{ country: 'Singapore', zip: '04861' }, false],
  [{ country: 'Hong Kong', state: 'Kowloon', unit: '12A' }, true],
  [{ country: 'Hong Kong', state: 'Kowloon' }, false],
  [{ country: 'India', state: 'Goa', city: 'Panaji', zip: '4030' }, true],
  [{ country: 'India', state: 'Goa', zip: '4030' }, false],
])('the address %j is valid: %p', (address, isValid) => {
  const values = { street: '1 Main Road', residentialUpload: doc, ...address };
  expect(residency.getValidations(errors, 'Singapore').isValidSync(values)).toBe(isValid);
});
