/*
 * Puts its children on a bottom sheet, with a text button and a primary button in a row below
 * them. The sheet's `isVisible` is fixed to true, so an answer closes nothing by itself: both
 * callbacks have to make the parent unmount the popup. Since a dismissal counts as the secondary
 * answer, that answer should be the one that changes nothing.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ActBottomSheet } from '@/ui/modals/ActBottomSheet';
import { AppButton } from '@/ui/press/AppButton';
import { TextButton } from '@/ui/press/TextButton';
import { addPrefixToID } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

interface PopupProps {
  primaryActionText: string;
  secondaryActionText: string;
  onPrimaryAction: () => void;
  /** Also when the sheet is dismissed. */
  onSecondaryAction: () => void;
  showTopBar?: boolean;
  showCloseButton?: boolean;
  primaryButtonCustomStyles?: StyleProp<ViewStyle>;
  /**
   * Goes to the button's `buttonStyleCustom`, while the style above goes to its `style`.
   */
  primaryButtonCustomStylesInner?: StyleProp<ViewStyle>;
  secondaryButtonCustomStyles?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** A question with two answers. It is open for as long as it is mounted. */
export function Popup({
  primaryActionText,
  secondaryActionText,
  onPrimaryAction,
  onSecondaryAction,
  showCloseButton = false,
  primaryButtonCustomStyles,
  primaryButtonCustomStylesInner,
  secondaryButtonCustomStyles,
  children,
  ...sheet
}: PopupProps) {
  const styles = useStyles();
  // `sheet` holds the props that aren't named above, `showTopBar` and `testID`. The secondary
  // button's test id is made from its text and changes with it, whereas the primary button's comes
  // from a fixed word.
  return (
    <ActBottomSheet
      {...sheet}
      isVisible
      showCloseButton={showCloseButton}
      onDismiss={onSecondaryAction}
    >
      {children}
      <View style={styles.buttons}>
        <TextButton
          color="B.3"
          textVariant="button1"
          testID={addPrefixToID(secondaryActionText)}
          style={[styles.secondary, secondaryButtonCustomStyles]}
          onPress={onSecondaryAction}
        >
          {secondaryActionText}
        </TextButton>
        <AppButton
          throttle
          theme="light"
          type="at-primary"
          testID={addPrefixToID('confirm_cta')}
          style={primaryButtonCustomStyles}
          buttonStyleCustom={primaryButtonCustomStylesInner}
          onPress={onPrimaryAction}
        >
          {primaryActionText}
        </AppButton>
      </View>
    </ActBottomSheet>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: spacing.s6 },
  secondary: { alignSelf: 'center', paddingHorizontal: spacing.s8 },
}));
