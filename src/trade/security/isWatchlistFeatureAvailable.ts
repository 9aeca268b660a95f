import { ExchangeEnum } from '@/constants/trade';

/** Funds that trade once a day have no price to watch. */
export const isWatchlistFeatureAvailable = (exchange: string) => exchange !== ExchangeEnum.UCITS;
