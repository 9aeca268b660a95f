import { STORAGE_KEYS } from '@/constants/storageKeys';
import { format } from '@/localisation/dates';
import { keyValueStorage } from '@/services/storage/keyValueStorage';

const today = () => format(new Date(), 'YYYY-MM-DD');

export const isPulseSeenToday = () =>
  keyValueStorage.getString(STORAGE_KEYS.DAILY_PULSE_SEEN) === today();

export const setPulseSeenToday = () =>
  keyValueStorage.setString(STORAGE_KEYS.DAILY_PULSE_SEEN, today());
