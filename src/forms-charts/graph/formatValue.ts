import { formatNumberWithCommas, get2PlaceDecimalNumber } from '@/localisation/amounts';

/** Rounded to at most two decimals, with commas. */
export const formatValue = (value: number) => formatNumberWithCommas(get2PlaceDecimalNumber(value));
