import { type StyleProp, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native';

import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName } from '@/ui/theme/tokens';
import { makeStyles, type PartialTheme, useTheme } from '@/ui/theme/useTheme';

const testIDs = addPackage({
  BASE_DIVIDER_WITHOUT_LABEL: 'BASE_DIVIDER_WITHOUT_LABEL',
  BASE_DIVIDER_LABEL: 'BASE_DIVIDER_LABEL',
  BASE_DIVIDER_BELOW_LABEL: 'BASE_DIVIDER_BELOW_LABEL',
  DIVIDER_LABEL: 'DIVIDER_LABEL',
});

const heights = { small: 1, medium: 2, large: 8 };

interface BaseDividerProps extends Omit<ViewProps, 'style'> {
  variant?: keyof typeof heights;
  color: string;
  style?: StyleProp<ViewStyle>;
}

const BaseDivider = ({ variant = 'small', color, style, ...rest }: BaseDividerProps) => (
  <View {...rest} style={[{ height: heights[variant], backgroundColor: color }, style]} />
);

interface ZUIDividerProps extends Omit<BaseDividerProps, 'color'> {
  /** A role of the theme, or a colour. */
  color?: ColorName | (string & {});
  showLabel?: boolean;
  label?: string;
  labelStyles?: StyleProp<TextStyle>;
  theme?: PartialTheme;
}

/** A line across, on request with a short label in its middle. */
export function ZUIDivider({
  color = 'B06',
  showLabel = false,
  label = 'OR',
  labelStyles,
  theme,
  style,
  ...rest
}: ZUIDividerProps) {
  const { colors } = useTheme(theme);
  const styles = useStyles({ theme });
  const line = { color: color in colors ? colors[color as ColorName] : color };
  if (!showLabel) {
    return (
      <BaseDivider testID={testIDs.BASE_DIVIDER_WITHOUT_LABEL} {...rest} {...line} style={style} />
    );
  }
  const half = { ...rest, ...line, style: [styles.half, style] };
  return (
    <View style={styles.row}>
      <BaseDivider testID={testIDs.BASE_DIVIDER_LABEL} {...half} />
      <View style={styles.disc}>
        <ZUITextView
          testID={testIDs.DIVIDER_LABEL}
          variant="Caption1-Reg"
          color="B04"
          theme={theme}
          style={labelStyles}
        >
          {label}
        </ZUITextView>
      </View>
      <BaseDivider testID={testIDs.BASE_DIVIDER_BELOW_LABEL} {...half} />
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  half: { flexGrow: 1 },
  disc: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.G01,
  },
}));
