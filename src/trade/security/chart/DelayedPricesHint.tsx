/*
 * Shows a short notice with a button that opens a bottom sheet holding the longer explanation. One
 * local flag decides whether the sheet is visible: a press on the button sets it and the sheet's
 * dismissal clears it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { STOCK_GRAPH_EVENTS } from '@/services/analytics/tradeSecurity';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** Says that the exchange's prices are not those of this moment. */
export function DelayedPricesHint() {
  const styles = useStyles();
  const { delayed_prices_text, stock_price_section } = useActTranslations().stock_details_screen;
  // Kept in this component, so the sheet is closed again after each new mount.
  const [isExplained, setExplained] = useState(false);
  // Logging belongs to the press and not to an effect on the flag, so that dismissing the sheet,
  // which changes the flag too, is not counted.
  const explain = () => {
    logAnalytics(STOCK_GRAPH_EVENTS.delayedTooltipClick());
    setExplained(true);
  };
  return (
    <View style={styles.row}>
      <ZUITextView variant="Caption1-Reg" color="B03">
        {stock_price_section.delayed_text}
      </ZUITextView>
      <ToolTipButton onPress={explain} />
      <ZUIBottomSheetModal
        isVisible={isExplained}
        title={stock_price_section.delayed_text}
        onDismiss={() => setExplained(false)}
      >
        <ZUITextView variant="Body2-Reg" style={styles.explanation}>
          {delayed_prices_text}
        </ZUITextView>
      </ZUIBottomSheetModal>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  explanation: { marginTop: spacing.s2 },
}));
