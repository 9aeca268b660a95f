/*
 * Maps a question's props onto `ChoicePopup`: the submit pair drives the primary button, the
 * dismiss pair the secondary one, and the children go into a `View` that takes the body's style.
 * No state is kept here, so visibility simply follows `modalVisible`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { testIds } from '@/ui/modals/ConfirmPopupOld';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';

/**
 * Passed on so that an importer of this popup can find the buttons and the body by the same IDs.
 */
export { testIds };

interface ConfirmPopupProps {
  modalVisible?: boolean;
  title?: string;
  children?: ReactNode;
  bodyStyles?: StyleProp<ViewStyle>;
  submitText?: string;
  onSubmit?: () => void;
  /** Without it there is no button that dismisses. */
  dismissText?: string;
  /**
   * Also handed to the sheet's own `onDismiss`, so it matters even where `dismissText` is absent.
   */
  onDismiss?: () => void;
}

/** A question about a document, with answers of equal width. */
export function ConfirmPopup({
  modalVisible = false,
  title,
  children,
  bodyStyles,
  submitText,
  onSubmit,
  dismissText,
  onDismiss,
}: ConfirmPopupProps) {
  return (
    <ChoicePopup
      hasEqualButtons
      isVisible={modalVisible}
      title={title}
      showTitleBar={Boolean(title)}
      primaryText={submitText}
      primaryTestID={testIds.SUBMIT_BUTTON}
      onPrimaryPress={onSubmit}
      secondaryText={dismissText}
      secondaryTestID={testIds.DISMISS_BUTTON}
      onSecondaryPress={onDismiss}
      onDismiss={onDismiss}
    >
      <View testID={testIds.BODY_TEXT} style={bodyStyles}>
        {children}
      </View>
    </ChoicePopup>
  );
}
