/*
 * Renders the disclaimer on request and then the last-updated text, in a fragment so that the
 * parent's gap spaces them like its other children.
 */
import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { LastUpdatedText } from '@/wealth/information/composition/LastUpdatedText';

export interface ReturnsFootnoteProps {
  lastUpdatedDate?: string;
  /**
   * Left out, it counts as false; TableRoute is what turns it on by default.
   */
  showDisclaimer?: boolean;
}

/** Where the figures come from, and how old they are. */
export function ReturnsFootnote({ lastUpdatedDate, showDisclaimer }: ReturnsFootnoteProps) {
  const disclaimer = useTranslations().portfolio_data_screen.past_return_disclaimer_text;
  return (
    <>
      {showDisclaimer && (
        <ZUITextView variant="Caption1-Reg" color="B03">
          {disclaimer}
        </ZUITextView>
      )}
      <LastUpdatedText lastUpdatedDate={lastUpdatedDate} />
    </>
  );
}
