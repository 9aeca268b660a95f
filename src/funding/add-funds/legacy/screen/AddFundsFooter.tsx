/*
 * Renders a submit button followed by an outlined skip button, and calls the matching callback
 * with no arguments on a press, so whatever the button passes to its handler never reaches
 * onSubmit or onSkip.
 */
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';

const testIDs = addPackage({ SUBMIT_CTA: 'submit_cta', SKIP_CTA: 'skip_cta' });

interface AddFundsFooterProps {
  submitText: string;
  skipText: string;
  onSubmit: () => void;
  onSkip: () => void;
}

/** Takes its colours from the page around it. */
export function AddFundsFooter({ submitText, skipText, onSubmit, onSkip }: AddFundsFooterProps) {
  return (
    <>
      <ZUIButton testID={testIDs.SUBMIT_CTA} onPress={() => onSubmit()}>
        {submitText}
      </ZUIButton>
      <ZUIButton variant="outlined" testID={testIDs.SKIP_CTA} onPress={() => onSkip()}>
        {skipText}
      </ZUIButton>
    </>
  );
}
