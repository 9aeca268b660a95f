import { STORAGE_KEYS } from '@/constants/storageKeys';
import { getNow } from '@/localisation/dates';
import { keyValueStorage } from '@/services/storage/keyValueStorage';

export interface SectionTag {
  id?: string;
  tag?: string;
  tagValidityStartDate?: string;
  tagValidityEndDate?: string;
}

/** Whether a section still shows its tag today. A day kept for the section opens a window before the tag's own. */
export function showSectionStatusTag(
  { id, tag, tagValidityStartDate, tagValidityEndDate }: SectionTag,
  key: string = STORAGE_KEYS.LOCAL_STORAGE_DISCOVER_SCREEN_TAG,
): boolean {
  if (!id || !tag || !tagValidityStartDate || !tagValidityEndDate) return false;
  const kept = keyValueStorage.getJSON<Record<string, string>>(key)?.[id];
  const [from, until] = kept
    ? [kept, tagValidityStartDate]
    : [tagValidityStartDate, tagValidityEndDate];
  const today = getNow();
  return !today.isBefore(from, 'day') && today.isBefore(until, 'day');
}
