import { type StyleProp, View, type ViewStyle } from 'react-native';

import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { makeStyles } from '@/ui/theme/useTheme';

interface IconContainerProps {
  /** An icon, or a picture such as the logo of a bank. */
  icon: IconSource;
  size?: number;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
  /** Names the icon, not the frame. */
  testID?: string;
}

/** A bordered square with an icon in its middle. */
export function IconContainer({
  icon,
  size = 34,
  iconSize = 24,
  style,
  testID,
}: IconContainerProps) {
  const styles = useStyles();
  return (
    <View style={[styles.container, { width: size, height: size }, style]}>
      <ZUIIcon source={icon} size={iconSize} testID={testID} />
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  container: {
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: spacing.s1,
    borderWidth: 1,
    borderRadius: spacing.s1,
    borderColor: colors.neutralOutlineVariant,
    backgroundColor: colors.materialContainerLowest,
  },
}));
