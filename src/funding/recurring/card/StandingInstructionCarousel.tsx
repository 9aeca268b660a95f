import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { Routes } from '@/constants/routes';
import type { StandingInstructionChange } from '@/funding/recurring/store/standingInstructionRequests';
import type { StandingInstruction } from '@/funding/recurring/store/standingInstructionsSlice';
import { editStandingInstruction } from '@/funding/recurring/store/standingInstructionThunks';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import { showToast } from '@/ui/feedback/showToast';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { snapPoint, snapping } from '@/ui/wrappers/snapping';

import { placeOf, RECURRING_TRANSFER_WIDGET_EVENTS as EVENTS } from './events';
import { HKStandingInstructionCard } from './HKStandingInstructionCard';
import { InstructionSheet, type Question } from './InstructionSheet';

/** As much of the next card as shows that there is one. */
const PEEK = 32;

interface StandingInstructionCarouselProps {
  data: readonly StandingInstruction[];
  isFromHome: boolean;
  portfolioId?: string | number;
}

/** The customer's recurring transfers side by side, with all that can be done with each. */
export function StandingInstructionCarousel({
  data,
  isFromHome,
  portfolioId,
}: StandingInstructionCarouselProps) {
  const styles = useStyles();
  const { spacing } = useTheme();
  const { width } = useFrame();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { recurring } = useTranslations();
  const { submit, isSubmitting } = useSubmit();
  // Stays while the sheet closes and the change is under way.
  const [chosen, setChosen] = useState<StandingInstruction>();
  const [isSheetVisible, setSheetVisible] = useState(false);
  const [question, setQuestion] = useState<Question>();
  const place = placeOf(isFromHome);

  const setMenuPopupVisibility = (instruction: StandingInstruction) => {
    setChosen(instruction);
    setQuestion(undefined);
    setSheetVisible(true);
    logAnalytics(EVENTS.editIconClick(place));
  };
  const closeSheet = () => setSheetVisible(false);
  const change = (id: string, body: StandingInstructionChange, successMsg: string) => {
    closeSheet();
    submit((done, failed) => dispatch(editStandingInstruction(id, body, done, failed, true)), {
      lookAt: 'recurringTransfers',
      onDone: () =>
        showToast(
          interpolate(recurring.add_recurring_transfer_with_details_success_text, { successMsg }),
          { type: 'success' },
        ),
    });
  };
  const pauseTransfer = ({ id, status }: StandingInstruction) => {
    const isPaused = status.label === 'PAUSED';
    if (isPaused) change(id, { status: 'ACTIVE' }, recurring.activated_text);
    else change(id, { status: 'PAUSED' }, recurring.paused_text);
    logAnalytics(EVENTS.pauseClick(place, isPaused));
  };
  const skipTransfer = ({ id, skipDate }: StandingInstruction) => {
    change(id, { skipNextTransfer: true, skipDate }, recurring.skipped_text);
    logAnalytics(EVENTS.skipClick(place));
  };
  const onEdit = ({ id }: StandingInstruction) => {
    closeSheet();
    navigate(Routes.StandingInstructions, {
      standingInstructionId: id,
      previousScreen: Routes.TAB_HOME,
      portfolioId,
    });
    logAnalytics(EVENTS.editClick(place, id));
  };
  const navigateToSetupNewTransfer = () => {
    navigate(Routes.StandingInstructions, { portfolioId });
    logAnalytics(EVENTS.setupNewClick(place));
  };

  const cardWidth = width - 2 * spacing.s4 - (data.length > 1 ? PEEK : 0);
  return (
    <View style={styles.column}>
      <View style={styles.head}>
        <ZUITextView role="heading" variant="Sub2-Semi" style={styles.title}>
          {recurring.upcomingtransfers}
        </ZUITextView>
        <ZUITextButton size="small" onPress={navigateToSetupNewTransfer}>
          {recurring.setnewtransfer}
        </ZUITextButton>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        snapToInterval={cardWidth + spacing.s3}
        style={snapping(spacing.s4)}
        contentContainerStyle={styles.cards}
      >
        {data.map((instruction) => (
          <View key={instruction.id} style={[{ width: cardWidth }, snapPoint]}>
            <HKStandingInstructionCard
              instruction={instruction}
              sourceScreen={isFromHome ? Routes.TAB_HOME : Routes.ACTIVE_PORTFOLIO}
              isBusy={isSubmitting && instruction.id === chosen?.id}
              onEditIconPress={isSubmitting ? undefined : () => setMenuPopupVisibility(instruction)}
            />
          </View>
        ))}
      </ScrollView>
      {chosen && (
        <InstructionSheet
          isVisible={isSheetVisible}
          instruction={chosen}
          question={question}
          onAsk={setQuestion}
          onConfirm={(asked) => (asked === 'skip' ? skipTransfer : pauseTransfer)(chosen)}
          onEdit={() => onEdit(chosen)}
          onDismiss={closeSheet}
        />
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  column: { gap: spacing.s3 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
  },
  title: { flex: 1 },
  cards: { gap: spacing.s3, paddingHorizontal: spacing.s4 },
}));
