/*
 * Checks the tag's window of days with and without a day kept in storage, using dates counted from
 * today.
 */
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { DATE_FORMAT_BACKEND, getNow } from '@/localisation/dates';
import { keyValueStorage } from '@/services/storage/keyValueStorage';

import { showSectionStatusTag } from './sectionTag';

const inDays = (days: number) => getNow().add(days, 'day').format(DATE_FORMAT_BACKEND);

test.each([
  ['on its first day', 0, 3, undefined, true],
  ['on its end day', -3, 0, undefined, false],
  ['before its first day', 1, 3, undefined, false],
  ['between the kept day and its first day', 1, 3, 0, true],
  ['after its first day, with a kept day', 0, 3, -1, false],
])('a section shows its tag %s: %#', (_, start, end, kept, expected) => {
  // Storage is overwritten in each case, with an empty object where no day is kept, so nothing
  // carries over from the case before.
  const days = kept === undefined ? {} : { themes: inDays(kept) };
  keyValueStorage.setJSON(STORAGE_KEYS.LOCAL_STORAGE_DISCOVER_SCREEN_TAG, days);
  const tag = {
    id: 'themes',
    tag: 'New',
    tagValidityStartDate: inDays(start),
    tagValidityEndDate: inDays(end),
  };
  expect(showSectionStatusTag(tag)).toBe(expected);
  // Without a tag the dates no longer matter.
  expect(showSectionStatusTag({ ...tag, tag: '' })).toBe(false);
});
