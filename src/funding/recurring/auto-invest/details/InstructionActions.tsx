import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { Routes } from '@/constants/routes';
import { ConfirmSheet } from '@/funding/recurring/auto-invest/ConfirmSheet';
import { autoInvestEditTestIDs as ids } from '@/funding/recurring/auto-invest/testIds';
import type { StandingInstructionChange } from '@/funding/recurring/store/standingInstructionRequests';
import type { StandingInstruction } from '@/funding/recurring/store/standingInstructionsSlice';
import { editStandingInstruction } from '@/funding/recurring/store/standingInstructionThunks';
import { useTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { AUTO_INVEST_DETAILS_EVENTS } from '@/services/analytics/autoInvest';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import { showToast } from '@/ui/feedback/showToast';
import { ZelButton } from '@/ui/press/ZelButton';
import { makeStyles } from '@/ui/theme/useTheme';

import { resetNavigation } from './resetNavigation';
import { LIST_TOAST_OFFSET, useTellRefusal } from './useTellRefusal';

type Action = 'skip' | 'pause' | 'delete';

interface InstructionActionsProps {
  instruction: StandingInstruction;
  portfolioId?: string | number | null;
}

/** Skips the next transfer, pauses or resumes them all, or ends them; each is confirmed first. */
export function InstructionActions({ instruction, portfolioId }: InstructionActionsProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const texts = useTranslations().brand_refresh.auto_invest_screen.details_section;
  const { submit, isSubmitting } = useSubmit();
  const [isSheetVisible, setSheetVisible] = useState(false);
  const { id, skipDate, status, deductionSource } = instruction;
  const isPaused = status.label === 'PAUSED';

  const all = AUTO_INVEST_DETAILS_EVENTS(deductionSource);
  const events = {
    skip: [all.skipClick, all.skipConfirmClick, all.skipCancelClick],
    pause: isPaused
      ? [all.resumeClick, all.resumeConfirmClick, all.resumeCancelClick]
      : [all.pauseClick, all.pauseConfirmClick, all.pauseCancelClick],
    delete: [all.deleteClick, all.deleteConfirmClick, all.deleteCancelClick],
  } as const;
  const bodies: Record<Action, StandingInstructionChange> = {
    skip: { skipNextTransfer: true, skipDate },
    pause: { status: isPaused ? 'ACTIVE' : 'PAUSED' },
    delete: { delete: true },
  };
  const labels = {
    skip: texts.skip_cta,
    pause: isPaused ? texts.resume_cta : texts.pause_cta,
    delete: texts.delete_cta,
  };
  const describe = (type: Action) => {
    const isResuming = type === 'pause' && isPaused;
    const { title, content } = isResuming ? texts.resume_sheet : texts.sheet[type];
    return {
      type,
      body: bodies[type],
      toastText: isResuming ? texts.toast.resumed : texts.toast[type],
      confirmText: labels[type],
      // Whoever skips again without an answer to the first sees that it is another one.
      title: interpolate(title, { date: getDate(skipDate) }),
      content,
    };
  };
  // As it was asked, until the sheet has closed: what was paused meanwhile, here or elsewhere, could be resumed.
  const [sheet, setSheet] = useState(() => describe('skip'));
  const action = sheet.type;

  const handleEditAction = (next: Action) => () => {
    logAnalytics(events[next][0]);
    setSheet(describe(next));
    setSheetVisible(true);
  };
  const handleBottomSheetDismiss = () => {
    setSheetVisible(false);
    logAnalytics(events[action][2]);
  };
  const closeSheet = () => setSheetVisible(false);
  const openList = () =>
    resetNavigation(navigation, [Routes.AUTO_INVEST_DETAILS, Routes.AUTO_INVEST], portfolioId);
  const tellRefusal = useTellRefusal(id, openList);
  const handleConfirm = () => {
    logAnalytics(events[action][1]);
    const isDelete = action === 'delete';
    submit(
      (done, failed) => dispatch(editStandingInstruction(id, sheet.body, done, failed, !isDelete)),
      {
        lookAt: 'recurringTransfers',
        onDone: () => {
          closeSheet();
          if (isDelete) openList();
          showToast(sheet.toastText, {
            type: 'success',
            showInfoIcon: true,
            ...(isDelete && { bottomOffset: LIST_TOAST_OFFSET }),
          });
        },
        onRefused: (_, failure) => {
          closeSheet();
          tellRefusal(texts.toast.error, failure);
        },
        onUnknown: () => {
          closeSheet();
          // Only the list tells whether it is still there.
          if (isDelete) openList();
        },
      },
    );
  };

  return (
    <>
      <View style={styles.buttons}>
        <ZelButton
          variant="secondary"
          disabled={isPaused}
          testID={ids.SKIP_BTN}
          onPress={handleEditAction('skip')}
        >
          {labels.skip}
        </ZelButton>
        <View style={styles.row}>
          <ZelButton
            variant="secondary"
            containerStyle={styles.half}
            testID={ids.PAUSE_BTN}
            onPress={handleEditAction('pause')}
          >
            {labels.pause}
          </ZelButton>
          <ZelButton
            type="critical"
            variant="secondary"
            containerStyle={styles.half}
            testID={ids.DELETE_BTN}
            onPress={handleEditAction('delete')}
          >
            {labels.delete}
          </ZelButton>
        </View>
      </View>
      <ConfirmSheet
        isVisible={isSheetVisible}
        title={sheet.title}
        text={sheet.content}
        confirmText={sheet.confirmText}
        isDestructive={action === 'delete'}
        isBusy={isSubmitting}
        confirmTestID={ids.BOTTOMSHEET_CONFIRM}
        cancelTestID={ids.BOTTOMSHEET_CANCEL}
        onConfirm={handleConfirm}
        onDismiss={handleBottomSheetDismiss}
      />
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  buttons: { gap: spacing.s2 },
  row: { flexDirection: 'row', gap: spacing.s2 },
  half: { flex: 1 },
}));
