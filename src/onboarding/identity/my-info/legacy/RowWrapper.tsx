/*
 * Shows a small label above its value, read by screen readers as one item.
 */
import { type FlexAlignType, type StyleProp, View, type ViewStyle } from 'react-native';

import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';

import { useInk } from './useInk';

interface RowWrapperProps {
  label?: string;
  data?: string;
  isThemeDark?: boolean;
  /** Of the value, as is `color`, which counts on a light ground only. */
  align?: FlexAlignType;
  color?: string;
  customStyle?: StyleProp<ViewStyle>;
}

/**
 * The alignment moves the value alone; the label keeps its place. On a dark ground a given color
 * is ignored in favour of the ink, and on a light ground the ink steps in when no color is given.
 */
export function RowWrapper({
  label,
  data,
  isThemeDark,
  align = 'flex-start',
  color,
  customStyle,
}: RowWrapperProps) {
  const ink = useInk(isThemeDark);
  return (
    <View accessible style={[{ gap: spacing.xxxs }, customStyle]}>
      <AppText variant="caption1" color={ink.quiet}>
        {label}
      </AppText>
      <AppText
        variant="body2"
        color={isThemeDark ? ink.main : (color ?? ink.main)}
        style={{ alignSelf: align }}
      >
        {data}
      </AppText>
    </View>
  );
}
