import { useActTranslations } from '@/localisation/context';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUITextView } from '@/ui/text/ZUITextView';

interface DisclaimerSheetProps {
  isVisible: boolean;
  onDismiss: () => void;
}

/** How the pulse comes about, and that it is no advice. */
export function DisclaimerSheet(props: DisclaimerSheetProps) {
  const texts = useActTranslations().portfolio_insights_screen;
  return (
    <ZUIBottomSheet {...props} title={texts.disclaimer_caption}>
      <ZUITextView variant="Body2-Reg">{texts.disclaimer_description}</ZUITextView>
    </ZUIBottomSheet>
  );
}
