import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CaretDownFilled } from '@/forms-charts/icons/CaretDownFilled';
import { CaretUpFilled } from '@/forms-charts/icons/CaretUpFilled';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import type { ColorName, TypescaleKey } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

import { ZUITextView } from './ZUITextView';

const looks = {
  neutral: { color: 'B01', icon: undefined, sign: undefined },
  positive: { color: 'GR02', icon: CaretUpFilled, sign: '+' },
  negative: { color: 'R02', icon: CaretDownFilled, sign: '−' },
} as const;

const calculateChangeType = (value: number) =>
  value === 0 ? 'neutral' : value > 0 ? 'positive' : 'negative';

interface ReturnChangeComponentProps {
  /** Only its sign counts. */
  value: number;
  /** The amount without a sign. */
  displayValue: string;
  showIcon?: boolean;
  /** In place of the sign's own. */
  color?: ColorName;
  textVariant?: TypescaleKey;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A return whose colour and arrow say which way it went. */
export function ReturnChangeComponent({
  value,
  displayValue,
  showIcon = true,
  color: ownColor,
  textVariant,
  style,
  testID,
}: ReturnChangeComponentProps) {
  const { fonts, spacing } = useTheme();
  const { icon, sign, ...look } = looks[calculateChangeType(value)];
  const color = ownColor ?? look.color;
  return (
    <View style={[{ flexDirection: 'row', alignItems: 'center', gap: spacing.s1 }, style]}>
      {showIcon && icon && (
        // Neither colour nor arrow can be heard.
        <View role="img" aria-label={sign}>
          <ZUIIcon source={icon} size={12} color={color} />
        </View>
      )}
      <ZUITextView variant={textVariant} color={color} testID={testID} style={fonts.figures}>
        {displayValue}
      </ZUITextView>
    </View>
  );
}
