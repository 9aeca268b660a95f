/*
 * Narrows the shared StockCard to what a mover's row needs: a few fields of the stock, the source
 * screen and an optional press handler.
 */
import { StockCard, type StockCardProps } from '@/trade/security/components/StockCard';

/**
 * Derived from the card's own props, so a change of their types there reaches the lists of movers.
 */
export type Mover = Pick<
  StockCardProps,
  'ticker' | 'country' | 'name' | 'currency' | 'currentPrice' | 'lastClosingPrice'
>;

interface MoverCardProps {
  stock: Mover;
  sourceScreen: string;
  onPress?: () => void;
}

/** A row of a list of movers. It opens its security. */
export const MoverCard = ({ stock, sourceScreen, onPress }: MoverCardProps) => (
  <StockCard
    ticker={stock.ticker}
    country={stock.country}
    name={stock.name}
    currency={stock.currency}
    currentPrice={stock.currentPrice}
    lastClosingPrice={stock.lastClosingPrice}
    viewDetailsOnPress
    detailsScreenProps={{ sourceScreen }}
    onPress={onPress}
  />
);
