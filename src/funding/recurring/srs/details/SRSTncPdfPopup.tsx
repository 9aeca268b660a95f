/*
 * Shows a PDF in a bottom sheet with two answer buttons that stay disabled until the viewer has
 * reported the last page. The viewer's callbacks drive the state: onLoad supplies the page count,
 * which brings up the button for jumping to the end, and onPageChange unlocks the answers. The
 * sheet holds no acceptance itself but hands the outcome to onConfirm or onDismiss.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { ArrowDownHeavy } from '@/forms-charts/icons/ArrowDownHeavy';
import { useTranslations } from '@/localisation/context';
import type { PdfViewHandle } from '@/platform/PdfView.types';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { PdfDocument } from '@/ui/images/PdfDocument';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

interface SRSTncPdfPopupProps {
  title: string;
  isVisible: boolean;
  uri: string;
  message?: string;
  onConfirm: () => void;
  onDismiss: () => void;
}

/** Terms that can be answered only once their last page was in view. */
export function SRSTncPdfPopup(props: SRSTncPdfPopupProps) {
  const { title, isVisible, uri, message, onConfirm, onDismiss } = props;
  const styles = useStyles();
  const { height } = useFrame();
  const texts = useTranslations().srs_add_funds_screen;
  const viewer = useRef<PdfViewHandle>(null);
  // Stays 0 until the document has loaded, which keeps the jump button away while there is nothing
  // to scroll.
  const [pageCount, setPageCount] = useState(0);
  // Goes from false to true and isn't set back here, so paging up again, or closing and reopening
  // while this component stays mounted, leaves the buttons enabled.
  const [isRead, setRead] = useState(false);
  // Shared by both buttons, so disagreeing also waits for the last page; closing the sheet through
  // its own onDismiss doesn't.
  const button = {
    uppercase: true,
    size: 'medium',
    disabled: !isRead,
    containerStyle: styles.fill,
  } as const;

  // With 12 pages, reports of pages 1 to 11 change nothing, and page 12 of 12 unlocks the buttons;
  // the handler doesn't ask how the page was reached. The comparison needs pages that are counted
  // from 1. When the document fails, the sheet is dismissed with no agreement given.
  return (
    <ZUIBottomSheet
      propagateSwipe
      isVisible={isVisible}
      title={title}
      style={{ height }}
      onDismiss={onDismiss}
    >
      {message ? <ZUIBanner showInfoIcon textVariant="Caption1-Reg" text={message} /> : null}
      <View style={styles.fill}>
        <PdfDocument
          ref={viewer}
          uri={uri}
          onLoad={setPageCount}
          onPageChange={(page, count) => page === count && setRead(true)}
          onFail={onDismiss}
        />
        {pageCount > 0 && (
          <View style={styles.corner}>
            <ZUIIconButton
              icon={ArrowDownHeavy}
              iconColor="W01"
              size={20}
              aria-label={texts.terms.scroll_down_label}
              style={styles.down}
              onPress={() => viewer.current?.goToLastPage()}
            />
          </View>
        )}
      </View>
      <ZUITextView variant="Caption1-Reg" color="B03" style={styles.note}>
        {texts.agree_description_text}
      </ZUITextView>
      <View style={styles.buttons}>
        <ZUIButton {...button} variant="outlined" onPress={onDismiss}>
          {texts.disagree_cta}
        </ZUIButton>
        <ZUIButton {...button} onPress={onConfirm}>
          {texts.agree_cta}
        </ZUIButton>
      </View>
    </ZUIBottomSheet>
  );
}

/**
 * A radius of half the 44 by 44 size makes the arrow's background a circle. The flex of fill gives
 * the viewer the height that the other parts leave, and the two buttons equal shares of their row.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  fill: { flex: 1 },
  corner: { position: 'absolute', right: spacing.s4, bottom: spacing.s4 },
  down: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.B07,
  },
  note: { marginVertical: spacing.s3, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: spacing.s2 },
}));
