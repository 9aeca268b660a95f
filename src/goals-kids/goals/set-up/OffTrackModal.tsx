import { useActTranslations } from '@/localisation/context';
import { ActBottomSheet } from '@/ui/modals/ActBottomSheet';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

interface OffTrackModalProps {
  isVisible: boolean;
  /** Each alone would bring the plan on track. */
  adjustments: readonly { text: string; onPress: () => void }[];
  /** Leaves the plan as it is. */
  continueText: string;
  onContinue: () => void;
  onDismiss: () => void;
}

/** Says that the plan doesn't lead to the goal, and offers what would. */
export function OffTrackModal({
  isVisible,
  adjustments,
  continueText,
  onContinue,
  onDismiss,
}: OffTrackModalProps) {
  const { spacing } = useTheme();
  const texts = useActTranslations().goal_based_investing.off_track_modal;
  return (
    <ActBottomSheet isVisible={isVisible} title={texts.title} onDismiss={onDismiss}>
      <ZUITextView color="B03" style={{ marginBottom: spacing.s4 }}>
        {adjustments.length > 0 ? texts.description : texts.out_of_reach_description}
      </ZUITextView>
      {adjustments.map(({ text, onPress }) => (
        <ZUIButton
          key={text}
          variant="outlined"
          containerStyle={{ marginBottom: spacing.s3 }}
          onPress={onPress}
        >
          {text}
        </ZUIButton>
      ))}
      <ZUITextButton
        containerStyle={{ alignSelf: 'center', marginTop: spacing.s1 }}
        hitSlop={10}
        onPress={onContinue}
      >
        {continueText}
      </ZUITextButton>
    </ActBottomSheet>
  );
}
