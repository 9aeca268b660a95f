import { View } from 'react-native';

import type { RecurringBuyTypeEnum } from '@/constants/money';
import { useActTranslations } from '@/localisation/context';
import { AutoInvestDrawing } from '@/trade/orders/recurring/AutoInvestDrawing';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** A frequency without recurring buys. */
export function AutoInvestEmpty({ type }: { type: RecurringBuyTypeEnum }) {
  const styles = useStyles();
  const texts = useActTranslations().recurring_buy_screen;
  return (
    <View style={styles.empty}>
      <AutoInvestDrawing width={130} height={130} />
      <ZUITextView variant="Price4-Reg" style={styles.text}>
        {texts.empty_state_caption}
      </ZUITextView>
      <ZUITextView color="B03" style={styles.text}>
        {texts.order_text[type]}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  empty: { alignItems: 'center', gap: spacing.s2, paddingTop: spacing.s16 },
  text: { textAlign: 'center' },
}));
