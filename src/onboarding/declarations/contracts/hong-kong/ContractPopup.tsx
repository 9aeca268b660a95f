/*
 * Shows the agreement as a PDF in a bottom sheet, with page position, a jump to the last page, and
 * buttons to dismiss or confirm. The outer component holds the sheet, and Reader holds what
 * belongs to one reading. The viewer reports its page count and current page into Reader's state,
 * which decides what the lower rows show and whether confirming is possible.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import type { PdfPopupState } from '@/onboarding/declarations/contracts/usePdfPopup';
import type { PdfViewHandle } from '@/platform/PdfView.types';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { PdfDocument } from '@/ui/images/PdfDocument';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

import { PdfPopupTestId, signContractHKTestIds } from './testIds';

interface ContractPopupProps extends PdfPopupState {
  /**
   * Has to close the sheet as well: the confirm button calls this and nothing else.
   */
  onConfirm: () => void;
}

/** The agreement in a sheet as high as the screen, with the button that says it was read. */
export function ContractPopup(props: ContractPopupProps) {
  const { height } = useFrame();
  // Reader is mounted only while the sheet is visible, so each opening starts again at page 1 with
  // a count of 0 and the confirm button disabled.
  return (
    <ZUIBottomSheet
      propagateSwipe
      isVisible={props.isVisible}
      label={props.title}
      showTitleBar={false}
      style={{ height }}
      testID={signContractHKTestIds.CONTRACT_MODAL}
      onDismiss={props.onDismiss}
    >
      {props.isVisible && <Reader {...props} />}
    </ZUIBottomSheet>
  );
}

/**
 * onDismiss serves the caret, the dismiss button and a document that fails to load; the last
 * closes the sheet without confirming.
 */
function Reader({ title, uri, onDismiss, onConfirm }: ContractPopupProps) {
  const styles = useStyles();
  const texts = useTranslations().sign_contract_screen;
  // Needed only for the jump to the last page; the optional call does nothing while no viewer is
  // attached.
  const viewer = useRef<PdfViewHandle>(null);
  const [page, setPage] = useState(1);
  // 0 means not loaded: no page text, no jump and no confirming. With 3 pages, the jump shows on
  // pages 1 and 2 and goes on page 3, as 3 < 3 is false. Confirming opens with the load, whichever
  // page is shown. The text tests count > 0, because a bare 0 would be printed.
  const [count, setCount] = useState(0);
  // Without as const, size would widen to string and no longer fit the button's prop.
  const button = { size: 'medium', containerStyle: styles.fill } as const;
  return (
    <View testID={PdfPopupTestId.CONTAINER} style={styles.reader}>
      <View style={styles.row}>
        <ZUITextView role="heading" variant="Price4-Reg" color="B01" style={styles.fill}>
          {title}
        </ZUITextView>
        <ZUIIconButton
          icon={CaretDown}
          iconColor="B01"
          size={20}
          hitSlop={12}
          aria-label={texts.close_label}
          testID={PdfPopupTestId.DOWN_ICON}
          onPress={onDismiss}
        />
      </View>
      <View testID={PdfPopupTestId.BANNER}>
        <ZUIBanner showInfoIcon textVariant="Caption1-Reg" text={texts.read_banner_text} />
      </View>
      <PdfDocument
        ref={viewer}
        uri={uri}
        onLoad={setCount}
        onPageChange={setPage}
        onFail={onDismiss}
      />
      <View style={styles.row}>
        <ZUITextView variant="Caption1-Reg" color="B03" style={styles.fill}>
          {count > 0 && interpolate(texts.page_text, { page, count })}
        </ZUITextView>
        {page < count && (
          <ZUITextButton size="small" onPress={() => viewer.current?.goToLastPage()}>
            {texts.last_page_cta}
          </ZUITextButton>
        )}
      </View>
      <View style={styles.row}>
        <ZUIButton
          {...button}
          variant="outlined"
          testID={PdfPopupTestId.DISMISS_CTA}
          onPress={onDismiss}
        >
          {texts.dismiss_cta}
        </ZUIButton>
        <ZUIButton
          {...button}
          disabled={count === 0}
          testID={PdfPopupTestId.CONFIRM_CTA}
          onPress={onConfirm}
        >
          {texts.confirm_cta}
        </ZUIButton>
      </View>
    </View>
  );
}

/**
 * minHeight keeps the page row from collapsing while it is empty before the load; fill lets the
 * two buttons share their row equally.
 */
const useStyles = makeStyles(({ spacing }) => ({
  reader: { flex: 1, gap: spacing.s3 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, minHeight: spacing.s6 },
  fill: { flex: 1 },
}));
