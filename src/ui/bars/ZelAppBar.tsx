/*
 * Turns the options of a page into those of `ZelTopBar`, which does the drawing. The bold flag
 * becomes a title variant, and the remaining props pass through as they are.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { darkTheme, ThemeProvider } from '@/ui/theme/useTheme';

import { AppBarTestIDs } from './testIds';
import { ZelTopBar } from './ZelTopBar';

const ids = {
  BACK_ICON: AppBarTestIDs.BACK_BUTTON,
  TITLE: AppBarTestIDs.TITLE,
  SUBTITLE: AppBarTestIDs.SUBTITLE,
};

interface ZelAppBarProps {
  title?: string;
  subTitle?: string;
  boldTitle?: boolean;
  /** "dark" where it stands on a dark surface. */
  mode?: 'light' | 'dark';
  onBackPress?: () => void;
  RightComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The app bar of the second generation's pages. */
export function ZelAppBar({
  boldTitle = false,
  mode = 'light',
  RightComponent,
  ...rest
}: ZelAppBarProps) {
  const bar = (
    <ZelTopBar
      variant={boldTitle ? 'boldTitle' : 'normalTitle'}
      rightComponent={RightComponent}
      testID={AppBarTestIDs.CONTAINER}
      ids={ids}
      {...rest}
    />
  );
  // The provider has to stand around the bar, because `ZelTopBar` reads its theme from hooks while
  // it renders.
  return mode === 'dark' ? <ThemeProvider theme={darkTheme}>{bar}</ThemeProvider> : bar;
}
