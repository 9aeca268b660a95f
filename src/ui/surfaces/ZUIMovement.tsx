import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { TypescaleKey } from '@/ui/theme/tokens';
import { type PartialTheme, useTheme } from '@/ui/theme/useTheme';

const variants = {
  small: { regular: 'Caption1-Reg', bold: 'Caption1-Semi' },
  medium: { regular: 'Body2-Reg', bold: 'Sub3-Semi' },
  large: { regular: 'Body1-Reg', bold: 'Sub2-Semi' },
} as const;

interface ZUIMovementProps {
  /** Only its sign counts: it gives the colour and the arrow. */
  value: number;
  /** The text shown, such as "2.31%". */
  displayValue: string;
  showIndicator?: boolean;
  size?: keyof typeof variants;
  weight?: 'regular' | 'bold';
  /** "secondary" stands on a tint of its colour. */
  variant?: 'plain' | 'secondary';
  textVariant?: TypescaleKey;
  theme?: PartialTheme;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const looks = {
  up: { text: 'GR02', fill: 'GR01', sign: '+', arrow: 'M4 1.5 7.5 7H.5Z' },
  down: { text: 'R02', fill: 'R01', sign: '−', arrow: 'M4 6.5 .5 1h7Z' },
  none: { text: 'neutralNeutral', fill: 'neutralContainer', sign: '', arrow: '' },
} as const;

/** A change: green and up, red and down, or grey without an arrow. */
export function ZUIMovement({
  value,
  displayValue,
  showIndicator = true,
  size = 'medium',
  weight = 'bold',
  variant = 'plain',
  textVariant,
  theme,
  style,
  testID,
}: ZUIMovementProps) {
  const { colors, fonts, radius, spacing } = useTheme(theme);
  const { text, fill, sign, arrow } = looks[value > 0 ? 'up' : value < 0 ? 'down' : 'none'];
  return (
    <View
      testID={testID}
      style={[
        { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
        variant === 'secondary' && {
          paddingHorizontal: 6,
          paddingVertical: 2,
          borderRadius: radius.s,
          backgroundColor: colors[fill],
        },
        style,
      ]}
    >
      {showIndicator && arrow !== '' && (
        <SVGExt
          width={8}
          height={8}
          viewBox="0 0 8 8"
          // The text may have no sign of its own, and colours can't be heard.
          aria-hidden={false}
          role="img"
          aria-label={sign}
        >
          <Path d={arrow} fill={colors[text]} />
        </SVGExt>
      )}
      <ZUITextView
        variant={textVariant ?? variants[size][weight]}
        color={text}
        theme={theme}
        style={fonts.figures}
      >
        {displayValue}
      </ZUITextView>
    </View>
  );
}
