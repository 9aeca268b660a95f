import { useRef, useState } from 'react';

import { ArrowDownHeavy } from '@/forms-charts/icons/ArrowDownHeavy';
import { useTranslations } from '@/localisation/context';
import type { PdfViewHandle } from '@/platform/PdfView.types';
import { PdfDocument } from '@/ui/images/PdfDocument';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZelIconButton } from '@/ui/press/ZelIconButton';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

interface AITncPdfPopupProps {
  title: string;
  isVisible: boolean;
  onDismiss: () => void;
  uri: string;
}

/** The terms. A closed sheet drops its content, so they open on the first page every time. */
export function AITncPdfPopup({ title, isVisible, onDismiss, uri }: AITncPdfPopupProps) {
  const { height } = useFrame();
  return (
    <ZUIBottomSheet
      propagateSwipe
      isVisible={isVisible}
      title={title}
      style={{ height }}
      onDismiss={onDismiss}
    >
      <Terms uri={uri} onFail={onDismiss} />
    </ZUIBottomSheet>
  );
}

function Terms({ uri, onFail }: { uri: string; onFail: () => void }) {
  const styles = useStyles();
  const texts = useTranslations().brand_refresh.accredited_screen;
  const viewer = useRef<PdfViewHandle>(null);
  const [pageCount, setPageCount] = useState(0);
  return (
    <>
      <PdfDocument ref={viewer} uri={uri} onLoad={setPageCount} onFail={onFail} />
      {pageCount > 0 && (
        <ZelIconButton
          aria-label={texts.last_page_label}
          icon={ArrowDownHeavy}
          size="large"
          containerStyle={styles.jump}
          onPress={() => viewer.current?.goToLastPage()}
        />
      )}
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  jump: { position: 'absolute', right: spacing.s6, bottom: 150, borderRadius: 999 },
}));
