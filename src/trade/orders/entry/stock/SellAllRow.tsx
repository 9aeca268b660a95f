import { useState } from 'react';
import { View } from 'react-native';

import { renderQuantity } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { FullQuantityModal } from '@/trade/orders/entry/help/FullQuantityModal';
import { getSellableUnits } from '@/trade/orders/rules/quantities';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import type { Numeric } from '@/utils/decimal';

interface SellAllRowProps {
  name: string;
  /** Without what open orders are selling already. */
  sellableUnits: Numeric;
  /** In place of "You hold {{units}}". */
  text?: string;
  onSellAll: () => void;
}

/** What there is to sell, where a buy has its buying power. */
export function SellAllRow({ name, sellableUnits, text, onSellAll }: SellAllRowProps) {
  const styles = useStyles();
  const texts = useActTranslations().trade_screen;
  const [isQuantityShown, setQuantityShown] = useState(false);
  const units = getSellableUnits(sellableUnits);
  return (
    <View style={styles.row}>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        showRipple={false}
        style={styles.holding}
        onPress={text ? undefined : () => setQuantityShown(true)}
      >
        <ZUITextView variant="Caption1-Reg" color="B03" numberOfLines={1}>
          {interpolate(text ?? texts.available_to_sell_text, { units: renderQuantity(units) })}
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
