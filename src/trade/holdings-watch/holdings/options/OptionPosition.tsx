import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import type { Holding } from '@/store/trade-account/slice';
import { HoldingOptionCard } from '@/trade/holdings-watch/holdings/HoldingOptionCard';

/** The card of a position as the service sends it. It opens the contract. */
export function OptionPosition({ option }: { option: Holding }) {
  const navigation = useAppNavigation();
  const { optionSecurityMeta: meta } = option;
  if (!meta) return null;
  return (
    <HoldingOptionCard
      ticker={option.ticker}
      country={option.country}
      currency={option.currency}
      cost={option.cost}
      currentPrice={option.currentPrice}
      lastClosingPrice={option.lastClosingPrice}
      units={option.units}
      unitsTillYesterday={option.unitsTillYesterday}
      expiryDate={meta.expirationDate}
      multiplier={Number(meta.multiplier)}
      status={meta.state}
      strikePrice={meta.strikePrice}
      type={meta.type}
      underlyingTicker={meta.underlyingTicker}
      onPress={() => navigation.navigate(ActRoutes.CONTRACT_DETAILS, { option })}
    />
  );
}
