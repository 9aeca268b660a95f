import { useState } from 'react';
import { View } from 'react-native';

import { getStockId } from '@/constants/security';
import { renderQuantity } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { selectOptionHoldings } from '@/store/trade-account/selectors';
import { FullQuantityModal } from '@/trade/orders/entry/help/FullQuantityModal';
import { getSellableUnits, isSellingAll } from '@/trade/orders/rules/quantities';
import { selectUpcomingRecurringBuys } from '@/trade/orders/store/selectors';
import { Announced } from '@/ui/feedback/Announced';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import type { Numeric } from '@/utils/decimal';

interface SellAllRowProps {
  name: string;
  /** Without what open orders are selling already. */
  sellableUnits: Numeric;
  heldUnits?: Numeric;
  /** In place of what is held. */
  text?: string;
  /** What is typed for a sale by number. */
  soldUnits?: Numeric;
  /** Of a stock that may be bought again and again. */
  stockId?: string;
  onSellAll: () => void;
}

/** What there is to sell, where a buy has its buying power. */
export function SellAllRow({
  name,
  sellableUnits,
  heldUnits = sellableUnits,
  text,
  soldUnits,
  stockId,
  onSellAll,
}: SellAllRowProps) {
  const styles = useStyles();
  const texts = useActTranslations().trade_screen;
  const [isQuantityShown, setQuantityShown] = useState(false);
  const units = getSellableUnits(sellableUnits);
  const held = getSellableUnits(heldUnits);
  const hasOptions = useAppSelector(selectOptionHoldings).length > 0;
  const partlyText = texts.partly_sellable_text[hasOptions ? 'options' : 'orders'];
  const isBoughtAgain = useAppSelector(selectUpcomingRecurringBuys).some(
    ({ ticker, country }) => getStockId(ticker, country) === stockId,
  );
  const ownText = held > units ? partlyText : texts.available_to_sell_text;
  return (
    <>
      <View style={styles.row}>
        <AnimatedRipple
          role="button"
          aria-label={undefined}
          showRipple={false}
          style={styles.holding}
          onPress={text ? undefined : () => setQuantityShown(true)}
        >
          <ZUITextView variant="Caption1-Reg" color="B03" numberOfLines={2}>
            {interpolate(text ?? ownText, {
              units: renderQuantity(units),
              held: renderQuantity(held),
            })}
          </ZUITextView>
        </AnimatedRipple>
        {units > 0 && (
          <ZUITextButton upperCase textVariant="Label4-Wide" onPress={onSellAll}>
            {texts.sell_all_cta}
          </ZUITextButton>
        )}
        <FullQuantityModal
          isVisible={isQuantityShown}
          name={name}
          quantity={sellableUnits ?? 0}
          onDismiss={() => setQuantityShown(false)}
        />
      </View>
      <Announced>
        {isBoughtAgain && isSellingAll(soldUnits, sellableUnits) && (
          <ZUITextView variant="Caption1-Reg" color="B03">
            {interpolate(texts.recurring_lasts_text, { name })}
          </ZUITextView>
        )}
      </Announced>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s1,
    minHeight: 40,
  },
  holding: { flexShrink: 1 },
}));
