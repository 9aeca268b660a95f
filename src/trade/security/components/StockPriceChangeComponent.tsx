/*
 * Renders a percentage and its triangle in a pill whose colours depend on the change and on the
 * surface behind it. The surface picks a function from looks, which turns the theme's colours into
 * pairs of background and text per change type. The component takes the pair that fits, or a grey
 * default, and paints the pill and its texts with it; the triangle keeps its own colour.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { ChangeType } from '@/store/prices/tickerChange';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { colorWithOpacity } from '@/ui/theme/appTheme';
import { makeStyles, type Theme, useTheme } from '@/ui/theme/useTheme';

import { ChangeArrow, tradeTriangles } from './tradeArrows';

/**
 * Taken from the theme type, so a colour that is renamed there fails to compile here.
 */
type Colors = Theme['colors'];
type Look = [background: string, text: string];

/**
 * An entry may leave out a change type, as light and dark do with neutral. Using satisfies checks
 * the shape yet keeps the exact keys, from which the background prop gets its allowed values.
 */
const looks = {
  light: ({ GR01, GR02, R01, R02 }: Colors) => ({ positive: [GR01, GR02], negative: [R01, R02] }),
  dark: ({ GR02, GR04, R02, R05 }: Colors) => ({
    positive: [colorWithOpacity(GR04, 0.7), GR02],
    negative: [colorWithOpacity(R05, 0.7), R02],
  }),
  transparent: ({ GR03, R02, etcWhiteFixed }: Colors) => ({
    neutral: ['transparent', etcWhiteFixed],
    positive: ['transparent', GR03],
    negative: ['transparent', R02],
  }),
} satisfies Record<string, (colors: Colors) => Partial<Record<ChangeType, Look>>>;

interface StockPriceChangeComponentProps {
  /** Without a sign; nothing as long as no last close is known. */
  changePercent: string | null;
  changeType?: ChangeType;
  /** What the pill stands on. */
  background?: keyof typeof looks;
  showOneDay?: boolean;
  /** Of its text */
  maxFontSizeMultiplier?: number;
  testID?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** How much a price has changed, in a tinted pill. */
export function StockPriceChangeComponent({
  changePercent,
  changeType = 'neutral',
  background = 'light',
  showOneDay = false,
  maxFontSizeMultiplier,
  testID,
  containerStyle,
}: StockPriceChangeComponentProps) {
  // Both hooks run before the null check below, so their order stays the same when a last close
  // arrives later.
  const { colors, fonts } = useTheme();
  const styles = useStyles();
  if (changePercent === null) return null;
  // The wider type is needed for the lookup by changeType, because the entries don't all have a
  // neutral key.
  const ofSurface: Partial<Record<ChangeType, Look>> = looks[background](colors);
  // Neutral on light finds no pair and falls back to B06 with B02, while neutral on transparent
  // finds its own pair and keeps the white text.
  const [backgroundColor, color] = ofSurface[changeType] ?? [colors.B06, colors.B02];
  // The background comes after containerStyle, so a caller can change the pill's size or margins
  // but not its tint.
  return (
    <View style={[styles.pill, containerStyle, { backgroundColor }]}>
      {showOneDay && (
        <ZUITextView variant="Caption1-Semi" testID={testID} style={{ color }}>
          {'1D '}
        </ZUITextView>
      )}
      <ChangeArrow changeType={changeType} icons={tradeTriangles} />
      <ZUITextView
        variant="Caption1-Reg"
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        testID={testID}
        style={[fonts.figures, { color }]}
      >
        {` ${changePercent}%`}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ radius, spacing }) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 20,
    paddingHorizontal: spacing.s1,
    borderRadius: radius.s,
  },
}));
