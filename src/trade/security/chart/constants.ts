import type { ExchangeEnum } from '@/constants/trade';
import { fonts } from '@/ui/theme/tokens';

/** Whether an exchange's prices reach the app late. */
export const IS_MARKET_DATA_DELAYED: Record<ExchangeEnum, boolean> = {
  US: false,
  SG: true,
  CRYPTO: false,
  AU: true,
  HK: true,
  UCITS: true,
};

/** `returns` in percent. */
export const POPULAR_TICKERS = [
  { ticker: 'VOO', stockId: 'VOO:US', name: 'Vanguard S&P 500 ETF', returns: '12.92' },
  { ticker: 'SPY', stockId: 'SPY:US', name: 'SPDR S&P 500 ETF Trust', returns: '11.88' },
  { ticker: 'AAPL', stockId: 'AAPL:US', name: 'Apple', returns: '19.98' },
  { ticker: 'QQQ', stockId: 'QQQ:US', name: 'Invesco QQQ Trust', returns: '23.91' },
  { ticker: 'MSFT', stockId: 'MSFT:US', name: 'Microsoft', returns: '28.90' },
] as const;

/** The stops of the UCITS calculator's slider, and the one at which it starts. */
export const UCITS_SLIDER_VALUES = [
  10_000, 20_000, 50_000, 100_000, 200_000, 500_000, 1_000_000, 2_000_000,
] as const;
export const DEFAULT_SLIDER_INDEX = 3;

/** Years over which the calculator and the list of funds count. */
export const UCITS_DURATION = 5;

/** The faces of the texts that follow the finger. */
export const FONTS = {
  ProximaNovaRegular: fonts.primary.regular,
  ProximaNovaWideBold: fonts.primary.bold,
  ProximaNovaSemiBold: fonts.primary.semiBold,
  ProximaNovaBold: fonts.primary.bold,
};
