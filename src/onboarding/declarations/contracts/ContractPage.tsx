/*
 * Lays out a contract step as one scrolling column, with the caption as a heading and the caller's
 * children beneath it. It keeps no state: the texts, the test IDs and the content all come from
 * the caller.
 */
import type { ReactNode } from 'react';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

interface ContractPageProps {
  caption: string;
  /**
   * Picks the heading's type as well as its case: true gives ML-Wide, false gives Price4-Reg.
   */
  upperCase?: boolean;
  captionTestID?: string;
  testID?: string;
  children: ReactNode;
}

/** The scrolling page of a contract step. */
export function ContractPage({
  caption,
  upperCase = false,
  captionTestID,
  testID,
  children,
}: ContractPageProps) {
  const styles = useStyles();
  return (
    <KeyboardHandledScrollView
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
      testID={testID}
    >
      <ZUITextView
        role="heading"
        variant={upperCase ? 'ML-Wide' : 'Price4-Reg'}
        upperCase={upperCase}
        color="B01"
        testID={captionTestID}
      >
        {caption}
      </ZUITextView>
      {children}
    </KeyboardHandledScrollView>
  );
}

/**
 * The gap spaces the heading and the children, so siblings need no margins of their own;
 * paddingBottom replaces the general padding at the lower edge.
 */
const useStyles = makeStyles(({ spacing }) => ({
  page: { gap: spacing.s5, padding: spacing.s6, paddingBottom: spacing.s8 },
}));
