import type { ComponentProps, ReactNode } from 'react';
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';

import { ZUIButton } from '@/ui/press/ZUIButton';
import { AppText } from '@/ui/text/AppText';
import { darkTheme, makeStyles, useTheme } from '@/ui/theme/useTheme';

import { SheetTitleBar } from './SheetTitleBar';
import { ZUIBottomSheet } from './ZUIBottomSheet';

type TextLook = ComponentProps<typeof AppText>;

interface InfoPopupProps {
  visible: boolean;
  onDismiss: () => void;
  caption?: string;
  captionVariant?: TextLook['variant'];
  captionColor?: TextLook['color'];
  height?: DimensionValue;
  /** "dark" for a sheet that is navy in both themes. */
  theme?: 'light' | 'dark';
  showCrossIcon?: boolean;
  bodyScrollable?: boolean;
  /** Brings a button under the body. */
  onSubmit?: () => void;
  submitButtonText?: string;
  submitButtonStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** The older design's sheet with a caption over its body. */
export function InfoPopup({
  visible,
  onDismiss,
  caption,
  captionVariant = 'subtitle1',
  captionColor,
  height,
  theme = 'light',
  showCrossIcon = true,
  bodyScrollable = true,
  onSubmit,
  submitButtonText,
  submitButtonStyle,
  testID,
  children,
}: InfoPopupProps) {
  const kitTheme = theme === 'dark' ? darkTheme : undefined;
  const { colors } = useTheme(kitTheme);
  const styles = useStyles();
  return (
    <ZUIBottomSheet
      isVisible={visible}
      onDismiss={onDismiss}
      label={caption}
      testID={testID}
      theme={kitTheme}
      scrollable={bodyScrollable}
      style={height !== undefined && { height }}
      showTitleBar={false}
      header={
        <SheetTitleBar onClose={showCrossIcon ? onDismiss : undefined}>
          <AppText
            role="heading"
            variant={captionVariant}
            color={captionColor ?? colors.B01}
            style={styles.caption}
          >
            {caption}
          </AppText>
        </SheetTitleBar>
      }
    >
      {children}
      {onSubmit && (
        <ZUIButton containerStyle={[styles.submit, submitButtonStyle]} onPress={onSubmit}>
          {submitButtonText}
        </ZUIButton>
      )}
    </ZUIBottomSheet>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  caption: { flex: 1 },
  submit: { marginTop: spacing.s6 },
}));
