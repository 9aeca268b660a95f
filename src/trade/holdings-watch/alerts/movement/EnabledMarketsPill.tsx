import { useState } from 'react';
import { View } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { useActTranslations } from '@/localisation/context';
import { EnabledMarketsSelectorTestIDs as testIDs } from '@/trade/holdings-watch/testIDs';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { MarketFlag } from './MarketFlag';
import { MarketSelectorSheet, type MarketSelectorSheetProps } from './MarketSelectorSheet';

type EnabledMarketsPillProps = Pick<
  MarketSelectorSheetProps,
  'markets' | 'selected' | 'onConfirm'
> & {
  disabled?: boolean;
};

/** Shows the chosen markets and opens the choice. */
export function EnabledMarketsPill({ disabled, ...sheet }: EnabledMarketsPillProps) {
  const styles = useStyles();
  const { stock_movement_alert_screen: texts, general } = useActTranslations();
  const [isOpen, setOpen] = useState(false);
  const { markets, selected } = sheet;
  const text =
    selected.length === markets.length
      ? general.market_selector.all_markets_text
      : selected.join(', ') || texts.no_markets_text;
  return (
    <>
      <AnimatedRipple
        role="button"
        aria-label={`${texts.markets_text}: ${text}`}
        disabled={disabled}
        testID={testIDs.CONTAINER}
        style={styles.pill}
        onPress={() => setOpen(true)}
      >
        <View testID={testIDs.FLAG_CONTAINER} style={styles.flags}>
          {selected.map((code) => (
            <MarketFlag key={code} code={code} size={20} testID={testIDs.FLAG_ICON} />
          ))}
        </View>
        <ZUITextView variant="Sub3-Semi" testID={testIDs.DISPLAY_TEXT}>
          {text}
        </ZUITextView>
        <ZUIIcon source={CaretDown} size={12} color="B07" testID={testIDs.ARROW_ICON} />
      </AnimatedRipple>
      <MarketSelectorSheet {...sheet} isVisible={isOpen} onDismiss={() => setOpen(false)} />
    </>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.s2,
    minHeight: 44,
    paddingHorizontal: spacing.s4,
    borderRadius: 22,
    backgroundColor: colors.B06,
  },
  flags: { flexDirection: 'row', gap: spacing.s1 / 2 },
}));
