/*
 * Shows the points of the terms with a checkbox, and opens the documents behind them. Whether the
 * terms are accepted is owned by the parent; this component keeps which texts and popups are open.
 * A press on the empty box opens the terms popup, and agreeing there reports true through
 * onChange, while a press on the ticked box reports false at once. The two listed documents share
 * one viewer, which shows the selected key.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { getContractViewLinks } from '@/app/init/store/selectors';
import type { SRS_ADDITIONAL_EVENTS } from '@/funding/recurring/srs/events';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { PdfPopup } from '@/ui/modals/PdfPopup';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { BulletList } from '@/ui/text/BulletList';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { SRSTncPdfPopup } from './SRSTncPdfPopup';

/**
 * The keys look up both the link texts and the addresses, so a new one needs an entry in each.
 */
const DOCUMENTS = ['srsRiskDisclosure', 'ovraContract'] as const;
type Document = (typeof DOCUMENTS)[number];

interface SRSTnCProps {
  isAccepted: boolean;
  events: ReturnType<typeof SRS_ADDITIONAL_EVENTS>;
  onChange: (isAccepted: boolean) => void;
}

/** The box is ticked by agreeing at the end of the terms, never by itself. */
export function SRSTnC({ isAccepted, events, onChange }: SRSTnCProps) {
  const styles = useStyles();
  const texts = useTranslations().srs_add_funds_screen.terms;
  const addresses = useAppSelector(getContractViewLinks);
  const [showsAll, setShowsAll] = useState(false);
  // Separate from the flag for the document viewer, because this popup can lead to an acceptance
  // and the viewer can't.
  const [areTermsOpen, openTerms, closeTerms] = useBooleanState();
  const [isDocumentOpen, showDocument, closeDocument] = useBooleanState();
  // Starts with the first key so that title and address can be looked up before a link was
  // pressed, as PdfPopup is rendered from the start. The key stays selected when the viewer
  // closes.
  const [document, setDocument] = useState<Document>(DOCUMENTS[0]);

  // Withdrawing needs no popup. On the way to a tick, isAccepted stays false until agree runs, so
  // dismissing the popup leaves the box empty. The click is logged in both directions.
  function toggle() {
    logAnalytics(events.termsCheckboxClick);
    if (isAccepted) onChange(false);
    else openTerms();
  }
  function agree() {
    logAnalytics(events.termsAgreeClick);
    closeTerms();
    onChange(true);
  }
  // Selects the key along with opening, so the viewer comes up with the document that was pressed;
  // React applies both updates in one render.
  function openDocument(key: Document) {
    logAnalytics(events.documentsClick(texts.documents[key]));
    setDocument(key);
    showDocument();
  }

  return (
    <View style={styles.block}>
      <ZUITextView role="heading" variant="Sub3-Semi">
        {texts.caption}
      </ZUITextView>
      <BulletList
        variant="Body2-Reg"
        lines={showsAll ? [...texts.points, ...texts.more_points] : texts.points}
      />
      {showsAll &&
        DOCUMENTS.map((key) => (
          <ZUITextButton key={key} containerStyle={styles.link} onPress={() => openDocument(key)}>
            {texts.documents[key]}
          </ZUITextButton>
        ))}
      <ZUITextButton containerStyle={styles.link} onPress={() => setShowsAll(!showsAll)}>
        {showsAll ? texts.show_less_cta : texts.show_more_cta}
      </ZUITextButton>
      <CheckboxWithLabel
        label={texts.checkbox_text}
        labelProps={{ variant: 'Body2-Reg', color: 'B01' }}
        value={isAccepted}
        onPress={toggle}
      />
      <PdfPopup
        title={texts.documents[document]}
        isVisible={isDocumentOpen}
        uri={addresses[document]}
        onDismiss={closeDocument}
      />
      <SRSTncPdfPopup
        title={texts.pdf_title}
        message={texts.pdf_message}
        isVisible={areTermsOpen}
        uri={addresses.srsTerms ?? ''}
        onConfirm={agree}
        onDismiss={closeTerms}
      />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  block: { gap: spacing.s3, padding: spacing.s6 },
  link: { alignSelf: 'flex-start' },
}));
