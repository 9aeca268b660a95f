import { ZUITextView } from '@/ui/text/ZUITextView';

export function AnswerError({ text }: { text?: string }) {
  if (!text) return null;
  return (
    <ZUITextView role="alert" variant="Caption1-Reg" color="R02">
      {text}
    </ZUITextView>
  );
}
