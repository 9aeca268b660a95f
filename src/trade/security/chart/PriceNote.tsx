/*
 * Lays out a label and the given children in a row that wraps when it gets too narrow; an empty
 * label is left out entirely, so that no empty text and no gap precede the children.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface PriceNoteProps {
  label: string;
  children: ReactNode;
  testID: string;
}

/** A line under the price while the market is closed. */
export function PriceNote({ label, children, testID }: PriceNoteProps) {
  const styles = useStyles();
  return (
    <View testID={testID} style={styles.row}>
      {label !== '' && (
        <ZUITextView variant="Label4-Wide" color="B03" upperCase>
          {label}
        </ZUITextView>
      )}
      {children}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.s1 * 1.5,
    minHeight: 20,
  },
}));
