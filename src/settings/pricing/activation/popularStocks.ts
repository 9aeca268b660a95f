/*
 * Holds the fixed list of stocks offered on the promo page, with bundled icons and ids made from
 * the ticker and the US exchange.
 */
import type { ImageSource } from 'expo-image';

import { getStockId } from '@/constants/security';
import { ExchangeEnum } from '@/constants/trade';

export interface PopularStock {
  icon: ImageSource | number;
  name: string;
  ticker: string;
  /**
   * Serves as the list key and as the id to open, so it must be unique.
   */
  stockId: string;
}

/**
 * The cast is needed because the icon is taken as unknown. 'TSLA' with the US exchange becomes
 * 'TSLA:US'.
 */
const stock = (name: string, ticker: string, icon: unknown): PopularStock => ({
  icon: icon as number,
  name,
  ticker,
  stockId: getStockId(ticker, ExchangeEnum.US),
});

/** What many buy first. */
export const popularStocks: readonly PopularStock[] = [
  stock('Apple', 'AAPL', require('@/assets/icons/securities/apple.png')),
  stock('Tesla', 'TSLA', require('@/assets/icons/securities/tesla.png')),
  stock('Meta', 'META', require('@/assets/icons/securities/meta.png')),
  stock('Amazon', 'AMZN', require('@/assets/icons/securities/amazon.png')),
  stock('Alphabet', 'GOOGL', require('@/assets/icons/securities/alphabet.png')),
  stock('Netflix', 'NFLX', require('@/assets/icons/securities/netflix.png')),
];
