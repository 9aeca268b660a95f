/*
 * Shows a change of a value as unsigned text, with its direction told by a colour and a triangle.
 * The change type, worked out from the amount, selects the text colour, the background and the
 * icon, while getText puts the words together from amount and percentage. If that leaves no text,
 * nothing is drawn at all.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { NO_OF_DECIMAL } from '@/constants/money';
import { createIcon } from '@/forms-charts/icons/createIcon';
import { approximateTwoDigitDecimal, formatNumberWithCommas } from '@/localisation/amounts';
import {
  calculateTickerChangeSign,
  calculateTickerChangeType,
  type ChangeType,
} from '@/store/prices/tickerChange';
import { Icon } from '@/ui/surfaces/Icon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName, TypescaleKey } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';
import { toDecimal } from '@/utils/decimal';

export const testIds = addPackage({
  CONTAINER: 'change_text_container',
  TEXT: 'text',
  ICON: 'icon',
});

const textColors: Record<ChangeType, ColorName> = {
  positive: 'GR02',
  negative: 'R02',
  neutral: 'B04',
};
const backgrounds: Record<ChangeType, ColorName> = {
  positive: 'GR01',
  negative: 'R01',
  neutral: 'B06',
};
/**
 * Triangles in a box of 8: the first has its tip at the top, the second at the bottom. A neutral
 * change has no icon, and the component skips the whole icon view for it.
 */
const icons = {
  positive: createIcon('M4 1.5 7.5 7H.5Z', { box: 8 }),
  negative: createIcon('M4 6.5 .5 1h7Z', { box: 8 }),
  neutral: undefined,
};

/** The size of a change. Its sign is told by a colour and an icon. */
export const formatNumber = (value: number): string =>
  approximateTwoDigitDecimal(value) ||
  (toDecimal(value)?.abs().toFixed(NO_OF_DECIMAL.PORTFOLIO_RETURN) ?? '');

interface HoldingChangeTextProps {
  change: number;
  changePercent?: number | null;
  /** Stands before the amount. */
  currencySymbol?: string;
  showOnlyPercent?: boolean;
  hasBackground?: boolean;
  colors?: Record<ChangeType, ColorName>;
  /** The same colour whatever the sign. */
  overrideColor?: ColorName;
  textVariant?: TypescaleKey;
  testID?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * With the symbol $, an amount formatted as 12.50 and a percentage formatted as 3.20, the text is
 * $12.50 (3.20%).
 */
function getText({
  change,
  changePercent,
  currencySymbol = '',
  showOnlyPercent,
}: HoldingChangeTextProps) {
  // The check is for a number, not for truth, so a change of 0 percent is still shown, while null
  // and undefined leave the percentage out.
  const percent =
    typeof changePercent === 'number' && `${formatNumberWithCommas(formatNumber(changePercent))}%`;
  // Without a percentage this is an empty string, which makes the component render nothing instead
  // of falling back to the amount.
  if (showOnlyPercent) return percent || '';
  const amount = `${currencySymbol}${formatNumberWithCommas(formatNumber(change))}`;
  return percent ? `${amount} (${percent})` : amount;
}

/** A change of a value: an amount, a percentage or both. */
export const HoldingChangeText = memo(function HoldingChangeText(props: HoldingChangeTextProps) {
  const { colors, fonts, spacing } = useTheme();
  // The type comes from change even if only the percentage is shown, so callers must pass a change
  // whose sign fits the percentage.
  const type = calculateTickerChangeType(props.change);
  // overrideColor wins over the caller's colors, and those over the defaults. It colours text and
  // icon alike, but the background still follows the type.
  const color = props.overrideColor ?? (props.colors ?? textColors)[type];
  const text = getText(props);
  if (!text) return null;
  return (
    <View
      testID={testIds.CONTAINER}
      style={[
        styles.row,
        {
          gap: spacing.s1,
          paddingHorizontal: spacing.s1,
          paddingVertical: spacing.s1 / 2,
          borderRadius: spacing.s1 / 2,
          backgroundColor: props.hasBackground ? colors[backgrounds[type]] : undefined,
        },
        props.containerStyle,
      ]}
    >
      {/* The text has no sign, and colours can't be heard. */}
      {type !== 'neutral' && (
        <View accessible role="img" aria-label={calculateTickerChangeSign(type)}>
          <Icon icon={icons[type]} color={colors[color]} testID={testIds.ICON} />
        </View>
      )}
      <ZUITextView
        variant={props.textVariant ?? 'Caption1-Reg'}
        color={color}
        style={[styles.text, fonts.figures]}
        testID={props.testID ?? testIds.TEXT}
      >
        {text}
      </ZUITextView>
    </View>
  );
});

/**
 * Row and text may both shrink, so a long amount gives way in a narrow container.
 */
const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
});
