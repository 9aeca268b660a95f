import { useEffect } from 'react';
import {
  Keyboard,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { ZUISurface } from '@/ui/surfaces/ZUISurface';
import { makeStyles, type PartialTheme, ThemeProvider, useTheme } from '@/ui/theme/useTheme';

import { Sheet, type SheetBehaviour } from './Sheet';

interface ModalOverlayProps extends SheetBehaviour {
  /** What a screen reader calls it. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  modalStyle?: StyleProp<ViewStyle>;
  modalContentStyles?: StyleProp<ViewStyle>;
  scrollViewProps?: ScrollViewProps;
  theme?: PartialTheme;
}

/** A dialog in the middle of the screen over a dark veil. */
export function ModalOverlay({
  isVisible = false,
  style,
  modalStyle,
  modalContentStyles,
  scrollViewProps,
  theme,
  children,
  ...behaviour
}: ModalOverlayProps) {
  const { colors } = useTheme(theme);
  const styles = useStyles({ theme });
  useEffect(() => {
    if (isVisible) Keyboard.dismiss();
  }, [isVisible]);

  const surface = (
    <ZUISurface elevation={4} style={[styles.surface, style]}>
      <ScrollView {...scrollViewProps}>{children}</ScrollView>
    </ZUISurface>
  );
  return (
    <Sheet
      backdropColor={colors.header}
      backdropOpacity={0.9}
      swipeDirection={null}
      {...behaviour}
      isVisible={isVisible}
      placement="centre"
      areaStyle={[modalStyle, modalContentStyles]}
    >
      {theme ? <ThemeProvider theme={theme}>{surface}</ThemeProvider> : surface}
    </Sheet>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  surface: {
    flexShrink: 1,
    marginHorizontal: spacing.s4,
    paddingTop: spacing.s4,
    paddingBottom: spacing.s8,
    paddingHorizontal: spacing.s6,
    borderRadius: radius.xl,
    backgroundColor: colors.G01,
  },
}));
