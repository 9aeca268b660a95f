import { useState } from 'react';
import { View } from 'react-native';

import { STORAGE_KEYS } from '@/constants/storageKeys';
import { useTranslations } from '@/localisation/context';
import { openInAppReviewPrompt } from '@/services/openInAppReviewPrompt';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { sendPollResponse } from '@/store/account/pollThunks';
import { useAppDispatch } from '@/store/hooks';
import { setCsatPollTopUpsVisibility, setCsatPollVisibility } from '@/store/ui/slice';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { deviceUtils } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

import { DISMISSED, POLL_NAMES, type PollProps } from './constants';
import { RateUsModal } from './RateUsModal';
import { Sender } from './Sender';

export const testIDs = addPackage({
  CONTAINER: 'fund_transfer_poll_container',
  OPTION_PILL: 'option_pill',
  FOLLOW_UP_INPUT: 'follow_up_input',
  SUBMIT_CTA: 'submit_cta',
  TITLE: 'title',
  QUESTION: 'question',
  LEFT_OPTION_VALUE: 'left_option_value',
  RIGHT_OPTION_VALUE: 'right_option_value',
  CLOSE_BTN: 'close_btn',
  RATE_US_MODAL: 'rate_us_modal',
});

const RATINGS = ['1', '2', '3', '4', '5'];
/** Only who is pleased is asked to tell others. */
const PLEASED = 4;

const flavours = {
  transfer: {
    title: 'transfer_title',
    seenKey: STORAGE_KEYS.FUNDS_TRANSFER_CSAT_POLL_SEEN,
    setVisibility: setCsatPollVisibility,
  },
  topUp: {
    title: 'top_up_title',
    seenKey: STORAGE_KEYS.TOP_UP_CSAT_POLL_SEEN,
    setVisibility: setCsatPollTopUpsVisibility,
  },
} as const;

/** How a transfer or a top-up went. It is asked once on each phone, and moves on whatever the server says. */
export function FundTransferPoll({
  modalVisible,
  pollName,
  product,
  question: [question],
  showAppRatingPopup,
  onClose,
  name,
  designation,
  image,
}: PollProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const { polls } = useTranslations();
  const texts = polls.satisfaction_poll;
  const [rating, setRating] = useState('');
  const [comment, setComment] = useState('');
  const [isSent, setSent] = useState(false);
  const flavour = pollName === POLL_NAMES.SATISFACTION_POLL ? flavours.transfer : flavours.topUp;
  const isRatingAsked = showAppRatingPopup && Number(rating) >= PLEASED;
  if (!question) return null;

  const sendData = (isDismissed = false) => {
    const { questionId, questionText } = question;
    const answer = {
      questionId,
      questionText,
      answer: isDismissed ? DISMISSED : rating,
      followupAnswer: isDismissed ? '' : comment,
      serviceType: product,
    };
    dispatch(sendPollResponse({ answers: [answer] }));
    keyValueStorage.setBoolean(flavour.seenKey, true);
  };
  const rateInStore = () => {
    openInAppReviewPrompt('feedback_popup_store_rating');
    onClose();
  };
  const handleSubmit = () => {
    sendData();
    if (isRatingAsked && deviceUtils.isIOS) rateInStore();
    else setSent(true);
    dispatch(flavour.setVisibility(false));
  };
  const dismiss = () => {
    sendData(true);
    onClose();
  };

  if (isSent)
    return (
      <RateUsModal
        isVisible
        showPrimaryButton={isRatingAsked}
        enableAutoClose={!isRatingAsked}
        testID={testIDs.RATE_US_MODAL}
        handleRateUsModal={rateInStore}
        onClose={onClose}
      />
    );
  return (
    <ZUIBottomSheetModal
      isVisible={modalVisible}
      label={texts[flavour.title]}
      closeBtnTestID={testIDs.CLOSE_BTN}
      testID={testIDs.CONTAINER}
      onDismiss={dismiss}
    >
      <Sender {...{ name, designation, image }} />
      <View style={styles.content}>
        <ZUITextView role="heading" variant="Price2-Reg" testID={testIDs.TITLE}>
          {texts[flavour.title]}
        </ZUITextView>
        <ZUITextView testID={testIDs.QUESTION}>{question.questionText}</ZUITextView>
        <Rating title={texts[flavour.title]} value={rating} onChange={setRating} />
        <ZUITextInput
          multiline
          aria-label={polls.answer_placeholder}
          placeholder={polls.answer_placeholder}
          value={comment}
          textAlignVertical="top"
          inputStyle={styles.comment}
          testID={testIDs.FOLLOW_UP_INPUT}
          onChange={setComment}
        />
        <ZUIButton uppercase disabled={!rating} testID={testIDs.SUBMIT_CTA} onPress={handleSubmit}>
          {polls.submit_cta}
        </ZUIButton>
      </View>
    </ZUIBottomSheetModal>
  );
}

interface RatingProps {
  title: string;
  value: string;
  onChange: (rating: string) => void;
}

function Rating({ title, value, onChange }: RatingProps) {
  const styles = useStyles();
  const texts = useTranslations().polls.satisfaction_poll;
  return (
    <View>
      <RadioGroup aria-label={title} style={styles.row}>
        {RATINGS.map((one, index) => {
          const isSelected = one === value;
          return (
            <AnimatedRipple
              key={one}
              role="radio"
              aria-label={undefined}
              aria-checked={isSelected}
              throttleTime={0}
              scaleOnPress={false}
              testID={testIDs.OPTION_PILL}
              style={[
                styles.pill,
                index === 0 && styles.first,
                index === RATINGS.length - 1 && styles.last,
                isSelected && styles.selected,
              ]}
              onPress={() => onChange(one)}
            >
              <ZUITextView variant="Sub3-Semi" color={isSelected ? 'G01' : 'B03'}>
                {one}
              </ZUITextView>
            </AnimatedRipple>
          );
        })}
      </RadioGroup>
      <View style={styles.ends}>
        <ZUITextView variant="Caption1-Reg" color="B03" testID={testIDs.LEFT_OPTION_VALUE}>
          {texts.lowest_text}
        </ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03" testID={testIDs.RIGHT_OPTION_VALUE}>
          {texts.highest_text}
        </ZUITextView>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  content: { gap: spacing.s4 },
  row: { flexDirection: 'row' },
  /** The pills share their borders. */
  pill: {
    flex: 1,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderLeftWidth: 0.5,
    borderRightWidth: 0.5,
    borderColor: colors.B04,
    backgroundColor: colors.B06,
  },
  first: { borderLeftWidth: 1, borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
  last: { borderRightWidth: 1, borderTopRightRadius: 4, borderBottomRightRadius: 4 },
  selected: { borderColor: colors.B02, backgroundColor: colors.B07 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginTop: spacing.s1 },
  comment: { minHeight: 120 },
}));
