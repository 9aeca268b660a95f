import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native';

import { useLargeText } from '@/ui/hooks/useLargeText';
import type { TypescaleKey } from '@/ui/theme/tokens';
import { makeStyles, type PartialTheme, ThemeProvider } from '@/ui/theme/useTheme';

import { Sheet, type SheetBehaviour } from './Sheet';
import { SheetTitleBar } from './SheetTitleBar';

export interface ZUIModalProps extends SheetBehaviour {
  title?: string;
  /** What a screen reader calls it; the title unless told. */
  label?: string;
  /** Stands above the content, and stays when only that scrolls. */
  header?: ReactNode;
  titleTextVariant?: TypescaleKey;
  titleBarStyle?: StyleProp<ViewStyle>;
  showTitleBar?: boolean;
  /** Shown only with `onDismiss`, which it calls. */
  showCloseBtn?: boolean;
  closeButtonColor?: string;
  closeBtnTestID?: string;
  /** False where only a part of the content scrolls. With large text the whole sheet does all the same. */
  scrollable?: boolean;
  /** Both say that the content scrolls itself, whatever the text's size. */
  propagateSwipe?: boolean;
  scrollOffset?: number;
  scrollViewProps?: ScrollViewProps;
  /** There are no others. */
  coverScreen?: true;
  placement?: 'bottom' | 'centre';
  /** Style of the surface, and of the area around it. */
  style?: StyleProp<ViewStyle>;
  modalStyle?: StyleProp<ViewStyle>;
  theme?: PartialTheme;
}

/** The kit's modal: a card in the middle of the screen, unless a sheet places it at the bottom. */
export function ZUIModal({
  title,
  label = title,
  header,
  titleTextVariant = 'Price4-Reg',
  titleBarStyle,
  showTitleBar = true,
  showCloseBtn = true,
  closeButtonColor,
  closeBtnTestID,
  placement = 'centre',
  propagateSwipe = false,
  scrollOffset,
  scrollable: isScrollable,
  scrollViewProps,
  modalStyle,
  style,
  theme,
  children,
  ...behaviour
}: ZUIModalProps) {
  const styles = useStyles({ theme });
  const scrollsItself = propagateSwipe || scrollOffset !== undefined;
  // Titles and buttons that stay would leave no room for what stands between them.
  const scrollsWhole = useLargeText() && !scrollsItself;
  const scrollable = isScrollable ?? (placement === 'bottom' && !scrollsItself);
  const onClose = showCloseBtn ? behaviour.onDismiss : undefined;
  const top = (
    <>
      {showTitleBar && (title || onClose) && (
        <SheetTitleBar
          title={title}
          variant={titleTextVariant}
          color="B01"
          onClose={onClose}
          closeButtonColor={closeButtonColor}
          closeBtnTestID={closeBtnTestID}
          style={titleBarStyle}
        />
      )}
      {header}
    </>
  );
  const content = (
    <>
      {!scrollsWhole && top}
      {scrollsWhole || scrollable ? (
        <ScrollView keyboardShouldPersistTaps="handled" {...scrollViewProps} style={styles.scroll}>
          {scrollsWhole && top}
          {children}
        </ScrollView>
      ) : (
        children
      )}
    </>
  );
  return (
    <Sheet
      modalAnimation={placement === 'centre' ? 'fade' : 'slide'}
      {...behaviour}
      placement={placement}
      label={label}
      areaStyle={modalStyle}
      style={[styles.surface, style]}
    >
      {theme ? <ThemeProvider theme={theme}>{content}</ThemeProvider> : content}
    </Sheet>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  surface: {
    backgroundColor: colors.W02,
    borderRadius: radius.xl,
    marginHorizontal: spacing.s4,
    padding: spacing.s6,
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
}));
