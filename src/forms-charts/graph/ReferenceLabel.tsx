import { useState } from 'react';
import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { typescale } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

import { chooseLabelPlace } from './labelPlace';
import { getTextWidth } from './textWidth';
import type { Position } from './types';

interface ReferenceLabelProps {
  text: string;
  /** Of the reference line on the canvas. */
  y: number;
  canvas: { width: number; height: number };
  /** The corners of the graph's own line, which the label gets out of the way of. */
  line: readonly Position[];
  colors?: { text?: string; background?: string };
}

const HEIGHT = 20;
const VARIANT = 'Caption2-Semi';
/** Shares of the way from the left margin to the right one, the best first. */
const STOPS = [1, 0, 0.75, 0.25, 0.5];

/** Says what a reference line stands for: under its right end, or wherever along it there is room. */
export function ReferenceLabel({ text, y, canvas, line, colors = {} }: ReferenceLabelProps) {
  const { growLength, radius, spacing } = useTheme();
  const { fontSize, fontFamily, letterSpacing } = typescale[VARIANT];
  const padding = colors.background ? spacing.s1 : 0;
  const height = growLength(HEIGHT);
  const textWidth = getTextWidth(text, fontSize, fontFamily) + text.length * letterSpacing;
  const width = growLength(textWidth) + 2 * padding;
  const way = canvas.width - 2 * spacing.s4 - width;
  const tops = [y + spacing.s1, y - height - spacing.s1].filter(
    (top) => top >= 0 && top + height <= canvas.height,
  );
  const places = STOPS.flatMap((stop) =>
    tops.map((top) => ({ x: spacing.s4 + stop * way, y: top, width, height })),
  );

  const [kept, keep] = useState<number>();
  const chosen = chooseLabelPlace(places, line, kept);
  if (chosen !== kept) keep(chosen);
  const place = places[chosen];
  if (!place) return null;
  return (
    <View
      style={{
        position: 'absolute',
        top: place.y,
        left: place.x,
        height,
        justifyContent: 'center',
        paddingHorizontal: padding,
        borderRadius: radius.s,
        backgroundColor: colors.background,
      }}
    >
      <ZUITextView
        variant={VARIANT}
        color="B03"
        style={colors.text ? { color: colors.text } : undefined}
      >
        {text}
      </ZUITextView>
    </View>
  );
}
