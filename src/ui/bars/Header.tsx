/*
 * Lays out a fixed header row: an optional back button, a title above a subtitle, and the
 * developer menu button at the end. The `theme` prop selects a set of colours, and colours given
 * as props win over it. Icon and texts receive their colours as values, while the menu button gets
 * the same theme through a provider.
 */
import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { CaretLeft } from '@/forms-charts/icons/CaretLeft';
import { DevMenuButton } from '@/ui/press/DevMenuButton';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { addPackage } from '@/ui/testIds';
import { AppText } from '@/ui/text/AppText';
import { textScaling } from '@/ui/theme/tokens';
import { darkTheme, makeStyles, ThemeProvider, useTheme } from '@/ui/theme/useTheme';

import { useBackLabel } from './useBackLabel';
import { useTopInset } from './useTopInset';

const testIds = addPackage({
  HEADER_TEXT: 'header_text',
  HEADER_BACK_BUTTON: 'back_button',
});

/**
 * Taken from the props of `AppText`, so the compiler checks variants and colours here against what
 * the text accepts.
 */
type TextLook = ComponentProps<typeof AppText>;

interface HeaderProps {
  title?: string;
  titleVariant?: TextLook['variant'];
  subTitle?: string;
  subtitleColor?: TextLook['color'];
  /** "dark" for a header that is navy in both themes. */
  theme?: 'light' | 'dark' | 'at';
  /** Of the title and the back icon. */
  color?: string;
  /**
   * Wins over the ground that `theme` would give.
   */
  backgroundColor?: string;
  /** Without the status bar. */
  height?: number;
  showBack?: boolean;
  /** Without it the back button goes back itself. */
  goBack?: () => void;
  testID?: string;
}

/** The header of the older screens. */
export function Header({
  title,
  titleVariant = 'subtitle2',
  subTitle,
  subtitleColor,
  theme = 'light',
  color,
  backgroundColor,
  height = 56,
  showBack = true,
  goBack,
  testID,
}: HeaderProps) {
  // Throws outside a navigation container, even if `goBack` is given or the button is hidden.
  const navigation = useNavigation();
  const top = useTopInset();
  const backLabel = useBackLabel();
  // Only "dark" asks for a fixed theme; "light" and "at" take the same path here and get the same
  // ground below.
  const kitTheme = useTheme(theme === 'dark' ? darkTheme : undefined);
  const { colors } = kitTheme;
  const styles = useStyles();
  const ground = theme === 'dark' ? colors.header : colors.G01;
  // The inset is in both values because the padding counts towards the minimum height: an inset of
  // 40 gives 96, which leaves the 56 for the row. As a minimum it lets larger text make the header
  // taller.
  return (
    <View
      testID={testID}
      style={[
        styles.bar,
        { minHeight: top + height, paddingTop: top, backgroundColor: backgroundColor ?? ground },
      ]}
    >
      {showBack && (
        <ZUIIconButton
          icon={CaretLeft}
          size={16}
          iconColor={color ?? colors.B01}
          aria-label={backLabel}
          testID={testIds.HEADER_BACK_BUTTON}
          onPress={goBack ?? navigation.goBack}
        />
      )}
      <View style={styles.titles}>
        {title && (
          <AppText
            testID={testIds.HEADER_TEXT}
            role="heading"
            variant={titleVariant}
            color={color ?? colors.B01}
            maxFontSizeMultiplier={textScaling.controlLabel}
          >
            {title}
          </AppText>
        )}
        {subTitle && (
          <AppText variant="caption1" color={subtitleColor ?? colors.B03}>
            {subTitle}
          </AppText>
        )}
      </View>
      <ThemeProvider theme={kitTheme}>
        <DevMenuButton />
      </ThemeProvider>
    </View>
  );
}

/**
 * `titles` takes the free width, with or without text, and so holds the menu button at the right
 * edge.
 */
const useStyles = makeStyles(({ spacing }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    paddingHorizontal: spacing.s4,
  },
  titles: { flex: 1 },
}));
