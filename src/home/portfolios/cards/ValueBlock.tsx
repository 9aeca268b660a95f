import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CARD_WIDTH } from '@/ui/surfaces/OverviewCardWrapper';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

interface ValueBlockProps {
  caption: string;
  /** A figure, or what draws it. */
  value: ReactNode;
  align?: 'left' | 'centre' | 'right';
  style?: StyleProp<ViewStyle>;
  captionTestID?: string;
  valueTestID?: string;
}

/** Two long amounts must fit side by side, also on the smallest phones. */
export const FIGURE_VARIANT = CARD_WIDTH < 280 ? 'Caption1-Semi' : 'Sub3-Semi';

const places = { left: 'flex-start', centre: 'center', right: 'flex-end' } as const;

/** One figure of a portfolio under its name. */
export function ValueBlock({
  caption,
  value,
  align = 'left',
  style,
  captionTestID,
  valueTestID,
}: ValueBlockProps) {
  const { fonts, spacing } = useTheme();
  return (
    <View style={[{ flexShrink: 1, alignItems: places[align], gap: spacing.s1 }, style]}>
      <ZUITextView
        variant="Label4-Wide"
        color="B03"
        upperCase
        testID={captionTestID}
        style={{ textAlign: align === 'centre' ? 'center' : align }}
      >
        {caption}
      </ZUITextView>
      {typeof value === 'string' ? (
        <ZUITextView variant={FIGURE_VARIANT} testID={valueTestID} style={fonts.figures}>
          {value}
        </ZUITextView>
      ) : (
        value
      )}
    </View>
  );
}
