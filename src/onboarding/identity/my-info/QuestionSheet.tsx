import { ChoicePopup, type ChoiceProps } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';

/** One sentence above its answers. */
export function QuestionSheet({ text, ...choice }: ChoiceProps & { text?: string }) {
  return (
    <ChoicePopup label={text} {...choice}>
      <ZUITextView variant="Body2-Reg">{text}</ZUITextView>
    </ChoicePopup>
  );
}
