import type { StyleProp, ViewStyle } from 'react-native';

import { ZUIIconButton, type ZUIIconButtonProps } from '@/ui/press/ZUIIconButton';
import { makeStyles, shadowStyle } from '@/ui/theme/useTheme';

interface FloatingIconButtonProps extends ZUIIconButtonProps {
  /** Lies above the screen's corner; else it stands where it is put. */
  isFLoating?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A round button above the content of a screen. */
export function FloatingIconButton({
  isFLoating = true,
  style,
  ...button
}: FloatingIconButtonProps) {
  const styles = useStyles();
  return <ZUIIconButton {...button} style={[isFLoating && styles.floating, style]} />;
}

const useStyles = makeStyles((theme) => ({
  floating: {
    position: 'absolute',
    bottom: 90,
    right: 24,
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: theme.colors.W02,
    ...shadowStyle(3, theme),
  },
}));
