/*
 * Shows a warning banner whose translated text holds a pressable link, and beside it the sheet
 * that explains the warning. One boolean joins them: the link sets it, and dismissing the sheet
 * clears it.
 */
import { useState } from 'react';

import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { InlineLink } from '@/ui/text/InlineLink';
import { makeStyles } from '@/ui/theme/useTheme';

import { AusBankTransferWarningModal } from './AusBankTransferWarningModal';

/** The notice under Australia's international transfer, with the sheet that its link opens. */
export function AusBankWarning() {
  const styles = useStyles();
  const texts = useTranslations().add_funds_screen;
  const [isExplained, setExplained] = useState(false);
  // Link is the name by which the translated text refers to this element, so the key and the text
  // have to change together.
  const components = { Link: <InlineLink underlined onPress={() => setExplained(true)} /> };
  return (
    <>
      <ZUIBanner
        showInfoIcon
        type="warning"
        style={styles.banner}
        text={<Interpolate str={texts.aus_bank_disclaimer_text} components={components} />}
      />
      <AusBankTransferWarningModal isVisible={isExplained} onDismiss={() => setExplained(false)} />
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ banner: { marginTop: spacing.s4 } }));
