import { ZUITextView } from '@/ui/text/ZUITextView';

/** The field above the numbered statements. */
export function AgreementsCaption({ label }: { label: string }) {
  return (
    <ZUITextView variant="Sub3-Semi" color="B01">
      {label}
    </ZUITextView>
  );
}
