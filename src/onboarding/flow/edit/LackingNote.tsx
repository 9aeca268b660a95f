import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';

/** Says why the button at the end of a long page is pale. */
export function LackingNote({ parts }: { parts: string[] }) {
  const { lacking_text } = useTranslations().viewEditInfo;
  if (parts.length === 0) return null;
  return (
    <ZUITextView variant="Caption1-Reg" color="B03" style={{ textAlign: 'center' }}>
      {lacking_text.replace('{{parts}}', parts.join(' · '))}
    </ZUITextView>
  );
}
