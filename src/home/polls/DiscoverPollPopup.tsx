import { useState } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { sendPollResponse } from '@/store/account/pollThunks';
import { useAppDispatch } from '@/store/hooks';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { RadioRow } from '@/ui/controls/RadioRow';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { AppImage } from '@/ui/images/AppImage';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { DISMISSED, type PollProps } from './constants';
import { usePollAnswer } from './usePollAnswer';

/** The option that asks for a text. */
const OTHERS = 'Others';
const PICTURE_SIZE = 64;

/** How the customer came here, or what they look for: one answer, or their own. */
export function DiscoverPollPopup({
  modalVisible,
  question: [question],
  name,
  designation,
  image,
  onClose,
  onSubmit,
}: PollProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const texts = useTranslations().polls;
  const [chosen, setChosen] = useState('');
  const [text, setText] = useState('');
  const { send, isSubmitting } = usePollAnswer(onSubmit);
  if (!question) return null;

  const { questionId, questionText, options } = question;
  const isOwn = chosen === OTHERS;
  const submit = () =>
    send({ questionId, questionText, answer: chosen, followupAnswer: isOwn ? text : null });
  const dismiss = () => {
    const answer = { questionId, questionText, answer: DISMISSED, followupAnswer: null };
    dispatch(sendPollResponse({ answers: [answer] }));
    onClose();
  };
  return (
    <ZUIBottomSheetModal
      isVisible={modalVisible}
      label={questionText}
      style={image ? styles.sheet : undefined}
      header={image && <AppImage source={{ uri: image }} style={styles.picture} />}
      onDismiss={dismiss}
    >
      <View style={styles.content}>
        <View>
          <ZUITextView role="heading" variant="Price4-Reg">
            {questionText}
          </ZUITextView>
          <ZUITextView variant="Caption1-Reg" color="B03">
            {[name, designation].filter(Boolean).join(', ')}
          </ZUITextView>
        </View>
        <RadioGroup aria-label={questionText}>
          {options.map(({ value = '', optionText }) => (
            <RadioRow
              key={value}
              look="line"
              title={optionText || value}
              isSelected={value === chosen}
              onPress={() => setChosen(value)}
            />
          ))}
        </RadioGroup>
        {isOwn && (
          <ZUITextInput
            aria-label={texts.others_placeholder}
            placeholder={texts.others_placeholder}
            value={text}
            onChange={setText}
          />
        )}
        <ZUIButton
          uppercase
          disabled={!chosen || (isOwn && !text.trim())}
          showLoader={isSubmitting}
          onPress={submit}
        >
          {texts.submit_cta}
        </ZUIButton>
      </View>
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  sheet: { overflow: 'visible' },
  /** Stands out above the upper edge of the sheet. */
  picture: {
    position: 'absolute',
    top: -PICTURE_SIZE / 2,
    left: spacing.s6,
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    borderWidth: 2,
    borderColor: colors.G01,
    borderRadius: PICTURE_SIZE / 2,
  },
  content: { gap: spacing.s4 },
}));
