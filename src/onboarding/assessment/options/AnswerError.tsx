import { Announced } from '@/ui/feedback/Announced';
import { ZUITextView } from '@/ui/text/ZUITextView';

export function AnswerError({ text }: { text?: string }) {
  if (!text) return null;
  return (
    <Announced>
      <ZUITextView variant="Caption1-Reg" color="R02">
        {text}
      </ZUITextView>
    </Announced>
  );
}
