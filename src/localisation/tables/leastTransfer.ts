import { MIN_TRANSFER_AMOUNT_VALUE } from '@/constants/money';

const SIGNS = { SGD: 'S$', HKD: 'HK$' };

/** "HK$1,000". The formatters would come with a library that the welcome screen needn't wait for. */
export const leastTransfer = (currency: keyof typeof SIGNS) =>
  SIGNS[currency] + MIN_TRANSFER_AMOUNT_VALUE[currency].toLocaleString('en');
