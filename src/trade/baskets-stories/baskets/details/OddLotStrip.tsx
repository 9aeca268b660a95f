/*
 * Shows a short note about odd lots, but only for the exchanges in a fixed set; for others it
 * renders nothing, so pages can include it without a check of their own. A button logs the press
 * and opens a modal that explains more, with its open state held here.
 */
import { View } from 'react-native';

import { ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { BUNDLE_DETAILS_ANALYTICS } from '@/services/analytics/tradeBaskets';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { InfoModal } from '@/ui/modals/InfoModal';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

/**
 * The one place that decides where the note appears. Both kinds of basket page follow it.
 */
const MARKETS_WITH_LOTS = new Set<ExchangeEnum>([ExchangeEnum.SG, ExchangeEnum.HK]);

/** Where shares trade in board lots, a basket's parts rarely come to whole ones. */
export function OddLotStrip({ exchange }: { exchange: ExchangeEnum }) {
  const styles = useStyles();
  const { smart_basket_details_screen: texts, trade_screen } = useActTranslations();
  const [isExplained, explain, hide] = useBooleanState();
  // Stands below the hooks, since React needs the same hooks in the same order on each render,
  // also when the exchange changes.
  if (!MARKETS_WITH_LOTS.has(exchange)) return null;
  // The modal's texts are spread in first, so that visibility and dismissal set after them win
  // over any key of the same name.
  return (
    <View style={styles.strip}>
      <TextView variant="Body-Regular-Sm">{texts.odd_lot_text}</TextView>
      <ZUITextButton
        textVariant="Caption1-Semi"
        onPress={() => {
          logAnalytics(BUNDLE_DETAILS_ANALYTICS.oddLotLearnMoreClick());
          explain();
        }}
      >
        {texts.learn_more_cta}
      </ZUITextButton>
      <InfoModal {...trade_screen.odd_lot_info_modal} isVisible={isExplained} onDismiss={hide} />
    </View>
  );
}

/**
 * When text and button don't fit on one line, the button wraps below and both stay centred.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  strip: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: spacing.s1,
    marginTop: spacing.s4,
    marginHorizontal: spacing.s4,
    padding: spacing.s2,
    borderRadius: radius.m,
    backgroundColor: colors.materialOutlineVariant,
  },
}));
