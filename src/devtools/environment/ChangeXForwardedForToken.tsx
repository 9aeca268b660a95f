/*
 * Shows a dialog with a single field for the UAT token. The field starts with the stored token and
 * is a local draft until Update is pressed or the text is submitted from the keyboard; both run
 * the same function. That one writes the token to the store and to the request client, then closes
 * the dialog. Cancel and dismissing just close it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { setUatTokenHeader } from '@/app/request/client';
import { getUATToken } from '@/app/request/urls/selectors';
import { updateUatToken } from '@/app/request/urls/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { ZUIModal } from '@/ui/modals/ZUIModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const changeUATTokenTestIDs = addPackage({
  modal: 'modal',
  title: 'title',
  textInput: 'textInput',
  cancleBtn: 'cancelBtn',
  updateBtn: 'updateBtn',
});

/**
 * Serves as the dialog's label and as its visible heading, since the title bar is turned off.
 */
const TITLE = 'Change UAT token';

interface ChangeXForwardedForTokenProps {
  modalVisible: boolean;
  /**
   * Has to make the owner turn `modalVisible` off; nothing in here hides the dialog.
   */
  onClose: () => void;
}

/** The token that opens the test environments. It is as secret as a password, and typed like one. */
export function ChangeXForwardedForToken({ modalVisible, onClose }: ChangeXForwardedForTokenProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  // The selector runs on every render, as a hook must, but its result counts only on the first
  // one. A token stored later doesn't replace what is being typed.
  const [token, setToken] = useState(useAppSelector(getUATToken));
  const update = () => {
    // With an empty field nothing happens and the dialog stays open, so a token can be replaced
    // here but not removed.
    if (!token) return;
    dispatch(updateUatToken(token));
    // The client is handed the token directly, next to the store, so the two have to be changed
    // together.
    setUatTokenHeader(token);
    onClose();
  };
  // Spread first on both buttons, so a prop written after it wins.
  const buttonProps = { size: 'small', uppercase: true, containerStyle: styles.button } as const;
  return (
    <ZUIModal
      isVisible={modalVisible}
      label={TITLE}
      showTitleBar={false}
      testID={changeUATTokenTestIDs.modal}
      onDismiss={onClose}
    >
      <ZUITextView role="heading" variant="Label1-Wide" testID={changeUATTokenTestIDs.title}>
        {TITLE}
      </ZUITextView>
      <ZUITextInput
        label="Enter Token"
        value={token}
        autoFocus
        secureTextEntry
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        enterKeyHint="done"
        testID={changeUATTokenTestIDs.textInput}
        containerStyle={styles.field}
        onChangeText={setToken}
        onSubmitEditing={update}
      />
      <View style={styles.buttons}>
        <ZUIButton
          {...buttonProps}
          variant="outlined"
          testID={changeUATTokenTestIDs.cancleBtn}
          onPress={onClose}
        >
          Cancel
        </ZUIButton>
        <ZUIButton {...buttonProps} testID={changeUATTokenTestIDs.updateBtn} onPress={update}>
          Update
        </ZUIButton>
      </View>
    </ZUIModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  field: { marginVertical: spacing.s4 },
  buttons: { flexDirection: 'row', gap: spacing.s3 },
  button: { flex: 1, minWidth: 0 },
}));
