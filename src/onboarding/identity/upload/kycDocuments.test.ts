/*
 * Pins down how document sizes are written, which stored records fill the front and back fields,
 * and what is sent once a form is submitted. URLs double as names, so an expected list reads as a
 * list of records.
 */
import {
  buildDocumentsPayload,
  getExistingDocs,
  type KycDocument,
  type KycDocuments,
  toSizeText,
} from './kycDocuments';

const record = (url: string, side?: KycDocument['side'], deleted = false): KycDocument => ({
  url,
  side,
  deleted,
  name: url,
  size: '1 MB',
});
const given = (data: KycDocument) => ({ docType: 'identity', data });

// Kilobytes are rounded: 1536 bytes are 1.5 KB and give 2. One byte short of a megabyte therefore
// reads 1024 KB. Digits in a string count as bytes, while a finished text passes through.
test.each([
  [0, '0 Byte'],
  [1536, '2 KB'],
  [1_048_575, '1024 KB'],
  ['2048', '2 KB'],
  ['120 KB', '120 KB'],
])('the size %p is sent as %p', (size, text) => {
  expect(toSizeText(size)).toBe(text);
});

// In the third case `nric` fills only the first place. The second finds no record without a side
// either, so the one marked `BACK` is taken.
test.each<[string, KycDocuments, (string | undefined)[]]>([
  [
    'sides',
    { identity: [record('b', 'BACK'), record('old', 'FRONT', true), record('f', 'FRONT')] },
    ['f', 'b'],
  ],
  [
    'order, without sides',
    { identity: [record('f', 'FRONT'), record('1'), record('2')] },
    ['1', '2'],
  ],
  [
    'the older list first',
    { nric: [record('n')], identity: [record('f', 'FRONT'), record('b', 'BACK')] },
    ['n', 'b'],
  ],
  ['nothing that is deleted', { nric: [record('n', undefined, true)] }, [undefined, undefined]],
])('front and back are filled by %s', (_, stored, urls) => {
  const { frontDoc, backDoc } = getExistingDocs(stored);
  expect([frontDoc?.data.url, backDoc?.data.url]).toEqual(urls);
});

// A stored record is superseded only by a given one of the same side, and never if its own URL is
// among those given.
test.each<[string, unknown[], KycDocument[], string[]]>([
  [
    'a new back supersedes the stored backs only',
    [given(record('f', 'FRONT')), given(record('new', 'BACK'))],
    [record('f', 'FRONT'), record('b', 'BACK')],
    ['f', 'new', 'b deleted'],
  ],
  [
    'an emptied field leaves its records alone',
    [given(record('f', 'FRONT')), null, true],
    [record('b', 'BACK')],
    ['f'],
  ],
  [
    'two records without a side do not supersede each other',
    [given(record('1')), given(record('2'))],
    [record('1'), record('2')],
    ['1', '2'],
  ],
])('%s', (_, values, identity, sent) => {
  const documents = buildDocumentsPayload(values, { identity });
  expect(documents.identity?.map(({ url, deleted }) => (deleted ? `${url} deleted` : url))).toEqual(
    sent,
  );
});
