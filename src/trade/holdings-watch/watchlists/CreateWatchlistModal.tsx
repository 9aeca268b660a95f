import { useState } from 'react';

import { useSubmit } from '@/app/product/useSubmit';
import type { Failure } from '@/app/request/apiAction';
import { toRefusal } from '@/app/request/toRefusal';
import { MAX_WATCHLIST_NAME_LENGTH } from '@/constants/limits';
import { ALPHANUMERIC_SPACE_REGEX } from '@/constants/patterns';
import { Cancel } from '@/forms-charts/icons/Cancel';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import {
  createWatchlistAction,
  DUPLICATE_WATCHLIST,
  updateWatchlistNameAction,
} from '@/trade/holdings-watch/store/thunks';
import { CreateWatchlistModalTestIDs } from '@/trade/security/testIds';
import { showToast } from '@/ui/feedback/showToast';
import { ZUIFormTextInput } from '@/ui/fields/ZUIFormTextInput';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { fonts } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { WATCHLIST_EVENTS } from './watchlistEvents';

interface CreateWatchlistModalProps {
  isVisible: boolean;
  /** Also after a success. */
  onDismiss: () => void;
  onCreateSuccess?: (name: string) => void;
  /** Told the new name before the sheet closes. */
  onRenameSuccess?: (name: string) => void;
  /** The list to rename; without it a new one is made. */
  name?: string;
  testID?: string;
}

/** Names a watchlist. */
export function CreateWatchlistModal({
  isVisible,
  onDismiss,
  onCreateSuccess,
  onRenameSuccess,
  name = '',
  testID,
}: CreateWatchlistModalProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const {
    create_watchlist_modal_component: texts,
    watchlist_screen,
    general,
  } = useActTranslations();
  const [text, setText] = useState(name);
  const [error, setError] = useState('');
  const { submit, isSubmitting } = useSubmit();

  const shownName = isVisible ? name : undefined;
  const [lastShownName, setLastShownName] = useState(shownName);
  if (shownName !== lastShownName) {
    setLastShownName(shownName);
    if (isVisible) {
      setText(name);
      setError('');
    }
  }

  const trimmed = text.trim();
  const canSave = trimmed !== '' && trimmed !== name && text !== name;
  const type = (typed: string) => {
    const isAllowed = ALPHANUMERIC_SPACE_REGEX.test(typed);
    setError(isAllowed ? '' : texts.invalid_characters_error);
    if (isAllowed) setText(typed);
  };
  const onSaved = () => {
    if (name) onRenameSuccess?.(text);
    onDismiss();
    if (name) showToast(watchlist_screen.watchlist_name_saved_text);
    else onCreateSuccess?.(trimmed);
  };
  const save = () => {
    if (!canSave) return;
    if (name) logAnalytics(WATCHLIST_EVENTS.watchlistDoneClick(text));
    submit(
      (done, failed) => {
        const onFailed = (failure?: Failure, message?: string) =>
          failed(
            message === DUPLICATE_WATCHLIST
              ? toRefusal({ message: texts.duplicate_watchlist_error })
              : failure,
          );
        dispatch(
          name
            ? updateWatchlistNameAction(name, text, done, onFailed)
            : createWatchlistAction(trimmed, done, onFailed),
        );
      },
      {
        lookAt: 'watchlists',
        onDone: onSaved,
        onUnknown: onDismiss,
        onRefused: (_message, failure) =>
          setError(failure?.response?.data?.message || general.error_text),
      },
    );
  };

  return (
    <ZUIBottomSheet
      isVisible={isVisible}
      title={name ? texts.edit_name_caption : texts.create_watchlist_caption}
      testID={testID}
      onDismiss={onDismiss}
    >
      <ZUIFormTextInput
        autoFocus
        label={texts.input_placeholder_text}
        value={text}
        error={error}
        maxLength={MAX_WATCHLIST_NAME_LENGTH}
        returnKeyType="done"
        actionButtonIcon={text ? Cancel : undefined}
        actionButtonLabel={texts.clear_cta}
        testID={CreateWatchlistModalTestIDs.NAME_INPUT}
        onActionButtonPress={() => type('')}
        onChangeText={type}
        onSubmitEditing={save}
      />
      <ZUITextView variant="Caption1-Reg" color="B03" style={[fonts.figures, styles.counter]}>
        {`${text.length}/${MAX_WATCHLIST_NAME_LENGTH}`}
      </ZUITextView>
      <ZUIButton
        uppercase
        disabled={!canSave}
        showLoader={isSubmitting}
        testID={CreateWatchlistModalTestIDs.CREATE_WATCHLIST_BTN}
        onPress={save}
      >
        {texts.create_new_cta}
      </ZUIButton>
    </ZUIBottomSheet>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  counter: { alignSelf: 'flex-end', marginTop: spacing.s1, marginBottom: spacing.s4 },
}));
