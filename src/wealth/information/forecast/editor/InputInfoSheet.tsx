import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { spacing } from '@/ui/theme/tokens';

/** Begins the keys of the input's texts. */
export type InputKey = 'lumpsum' | 'monthly' | 'duration' | 'downside_risk';

interface InputInfoSheetProps {
  input: InputKey;
  isVisible: boolean;
  onDismiss: () => void;
}

/** Says in a sentence what an input means. The downside risk has a page for the rest. */
export function InputInfoSheet({ input, isVisible, onDismiss }: InputInfoSheetProps) {
  const { forecast_screen: texts, general } = useTranslations();
  const { navigate } = useAppNavigation();
  const learnMore = () => {
    onDismiss();
    navigate(Routes.DOWNSIDE_RISK);
  };
  return (
    <ZUIBottomSheetModal isVisible={isVisible} title={texts[`${input}_text`]} onDismiss={onDismiss}>
      <ZUITextView variant="Body2-Reg">{texts[`${input}_info_text`]}</ZUITextView>
      {input === 'downside_risk' && (
        <ZUITextButton
          style={{ alignSelf: 'flex-start', marginTop: spacing.s4 }}
          onPress={learnMore}
        >
          {general.learn_more_cta}
        </ZUITextButton>
      )}
    </ZUIBottomSheetModal>
  );
}
