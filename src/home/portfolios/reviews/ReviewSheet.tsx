/*
 * Wraps a bottom sheet in the common look of the reviews: a header with a title and an optional
 * way to close, then the children in an evenly spaced column. Visibility, back button handling and
 * other modal props pass straight through to the sheet.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { SheetTitleBar } from '@/ui/modals/SheetTitleBar';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import type { ZUIModalProps } from '@/ui/modals/ZUIModal';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface ReviewSheetProps extends ZUIModalProps {
  title: string;
  titleTestID?: string;
  /** Without it only the buttons lead on. */
  onClose?: () => void;
  children: ReactNode;
}

/** A sheet that wants to be read before anything else. */
export function ReviewSheet({
  title,
  titleTestID,
  closeBtnTestID,
  onClose,
  children,
  ...sheet
}: ReviewSheetProps) {
  const styles = useStyles();
  const header = (
    <SheetTitleBar closeBtnTestID={closeBtnTestID} onClose={onClose} style={styles.header}>
      <ZUITextView role="heading" variant="Price4-Reg" testID={titleTestID} style={styles.title}>
        {title}
      </ZUITextView>
    </SheetTitleBar>
  );
  // The caller's props are spread first, so the label, header and style set here win over the same
  // names among them. The title is also passed as the label, since the sheet's own title bar is
  // off.
  return (
    <ZUIBottomSheet
      {...sheet}
      label={title}
      showTitleBar={false}
      header={header}
      style={styles.sheet}
    >
      <View style={styles.content}>{children}</View>
    </ZUIBottomSheet>
  );
}

/**
 * The title takes the width that is left in the header, so a long one wraps, and the header's
 * items stay aligned to its top.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  sheet: {
    paddingHorizontal: spacing.s6,
    paddingVertical: spacing.s8,
    backgroundColor: colors.G01,
  },
  header: { alignItems: 'flex-start', gap: spacing.s4 },
  title: { flex: 1 },
  content: { gap: spacing.s3 },
}));
