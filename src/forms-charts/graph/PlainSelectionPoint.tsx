/*
 * Draws the dot on a graph's selected point and a label for it. The graph owns the shared values
 * for place, activity and selected point, and this component only reads them. A new point goes
 * from the UI runtime to the RN runtime, where its text is written into a shared label; that text
 * comes back as state to fill and measure the label box. Movement takes a shorter path: an
 * animated style reads the dot's place directly, so the label can follow without a render.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useSharedState } from '@/ui/hooks/useSharedState';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { chartShapes, typescale } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

import { formatValue } from './formatValue';
import { GraphDot } from './GraphDot';
import { getTooltipPosition, LABEL_HEIGHT } from './selection';
import { getTextWidth } from './textWidth';
import { type DataConfig, type GraphPoint, readNumber } from './types';
import { useGoalCurrencySymbol } from './useGoalCurrencySymbol';

const VARIANT = 'Caption1-Reg';

/** What a graph tells the dot of one of its series. */
export interface SelectionPointProps<Point extends GraphPoint = GraphPoint> {
  circleX: SharedValue<number>;
  circleY: SharedValue<number>;
  isActive: SharedValue<boolean>;
  selectedValue: SharedValue<Point | undefined>;
  canvasWidth: number;
  /** Of the line under the dot. */
  color: string;
  dataConfig: DataConfig;
}

interface PlainSelectionPointProps<Point extends GraphPoint> extends SelectionPointProps<Point> {
  radius?: number;
  showOuterCircle?: boolean;
  outerCircleColor?: string;
  tooltipBgColor?: string;
  /** At both sides of the label. */
  labelPadding?: number;
  /** Name of the label's font. */
  font?: string;
  /** Puts the label at the top of the graph instead of beside the dot. */
  labelAtTop?: boolean;
  /** Writes the label of a point into the text that it is given. Without a text there is no label. */
  formatLabel?: (point: Point, label: SharedValue<string>) => void;
}

/** The dot on the selected point, with a label. */
export function PlainSelectionPoint<Point extends GraphPoint>({
  circleX,
  circleY,
  isActive,
  selectedValue,
  canvasWidth,
  color,
  dataConfig,
  radius = chartShapes.selectionDot.radius,
  showOuterCircle = false,
  outerCircleColor,
  tooltipBgColor,
  labelPadding = 8,
  font = 'Montserrat-Regular',
  labelAtTop = false,
  formatLabel,
}: PlainSelectionPointProps<Point>) {
  const { colors, growLength } = useTheme();
  const currencySymbol = useGoalCurrencySymbol();
  const label = useSharedValue('');
  const text = useSharedState(label);
  const isShown = useSharedState(isActive);

  // A custom formatter returns nothing and must set the label itself; if it doesn't, the previous
  // text stays. Otherwise the currency symbol goes before the formatted value, so 1234.5 gets the
  // symbol and "1,234.5".
  const writeLabel = (point: Point) => {
    if (formatLabel) formatLabel(point, label);
    else label.set(`${currencySymbol}${formatValue(readNumber(point, dataConfig.value))}`);
  };
  useAnimatedReaction(
    () => selectedValue.get(),
    (point) => {
      // The reaction runs on the UI runtime, while `writeLabel` is an ordinary function and has to
      // be scheduled on the RN one. A cleared selection writes nothing, so the last text is kept.
      if (point) scheduleOnRN(writeLabel, point);
    },
  );

  // The same size styles the box and feeds the placement, so the two must not drift apart. A text
  // 40 wide with the default padding of 8 gives a box 56 wide.
  const size = {
    width: getTextWidth(text, growLength(typescale[VARIANT].fontSize), font) + 2 * labelPadding,
    height: growLength(LABEL_HEIGHT),
  };
  // The translation is counted from the canvas' top left corner, which is why the tooltip style
  // pins `left` and `top` to 0. `labelAtTop` replaces only the vertical part; the horizontal one
  // still follows the dot.
  const place = useAnimatedStyle(() => {
    const dot = { x: circleX.get(), y: circleY.get() };
    const { left, top } = getTooltipPosition(dot, size, canvasWidth);
    return { transform: [{ translateX: left }, { translateY: labelAtTop ? 0 : top }] };
  });

  // Has to stay below the hooks, which must run in the same order on each render, shown or not.
  if (!isShown) return null;
  return (
    <View style={StyleSheet.absoluteFill}>
      <GraphDot
        x={circleX}
        y={circleY}
        radius={radius}
        color={color}
        ringColor={showOuterCircle ? (outerCircleColor ?? colors.W01) : undefined}
      />
      {text !== '' && (
        <Animated.View
          style={[styles.tooltip, size, { backgroundColor: tooltipBgColor ?? colors.B01 }, place]}
        >
          <ZUITextView variant={VARIANT} color="W01" numberOfLines={1} style={{ fontFamily: font }}>
            {text}
          </ZUITextView>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tooltip: {
    position: 'absolute',
    left: 0,
    top: 0,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
