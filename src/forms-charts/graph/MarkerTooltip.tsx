import { StyleSheet, View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { typescale } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

import { ic_tooltip_pointer as TooltipPointer } from './ic_tooltip_pointer';
import { getTextWidth } from './textWidth';

/** Of the caption and the space round the texts. */
const FRAME_WIDTH = 112;
const { fontFamily, fontSize } = typescale['Caption2-Semi'];

/** A tooltip right of its point in the left half of the plot, and left of it in the right half. */
export function getMarkerTooltipPlace(pointX: number, wanted: number, plotWidth: number) {
  if (pointX <= plotWidth / 2) {
    const left = pointX + 10;
    return { side: 'right' as const, left, width: Math.min(wanted, plotWidth - left) };
  }
  const width = Math.min(wanted, pointX - 20);
  return { side: 'left' as const, left: pointX - width - 20, width };
}

interface MarkerTooltipProps {
  /** Of the marked point. */
  pointX: number;
  plotWidth: number;
  canvasHeight: number;
  caption?: string;
  text: string;
}

/** Says what happened at the marked moment under the finger. */
export function MarkerTooltip({
  pointX,
  plotWidth,
  canvasHeight,
  caption,
  text,
}: MarkerTooltipProps) {
  const { colors, growLength, radius, spacing } = useTheme();
  const width = growLength(FRAME_WIDTH + getTextWidth(text, fontSize, fontFamily));
  const { side, ...place } = getMarkerTooltipPlace(pointX, width, plotWidth);
  return (
    <View
      style={[
        styles.tooltip,
        place,
        {
          top: canvasHeight / 4,
          padding: spacing.s2,
          borderRadius: radius.s,
          backgroundColor: colors.B01,
        },
      ]}
    >
      <TooltipPointer
        color={colors.B01}
        style={[styles.pointer, side === 'left' ? styles.atEnd : styles.atStart]}
      />
      <ZUITextView variant="Caption2-Reg" color="W01">
        {caption}
      </ZUITextView>
      <ZUITextView variant="Caption2-Semi" color="W01">
        {text}
      </ZUITextView>
    </View>
  );
}

const styles = StyleSheet.create({
  tooltip: {
    position: 'absolute',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  pointer: { position: 'absolute' },
  atEnd: { right: -8 },
  atStart: { left: -8, transform: [{ scaleX: -1 }] },
});
