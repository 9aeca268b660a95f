import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useLargeText } from '@/ui/hooks/useLargeText';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface FactProps {
  caption: string;
  /** A dash while it isn't known. */
  value?: string;
  /** At the right edge of its row. */
  isLast?: boolean;
  /** Beside the caption. */
  tooltip?: ReactNode;
  /** Of the value. */
  testID?: string;
}

/** A value under what it is. */
export function Fact({ caption, value, isLast = false, tooltip, testID }: FactProps) {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  const isRight = isLast && !isTextLarge;
  return (
    <View style={[styles.fact, isRight && styles.last]}>
      <View style={styles.caption}>
        <ZUITextView
          variant="Label4-Wide"
          color="B03"
          upperCase
          style={[styles.shrink, isRight && styles.right]}
        >
          {caption}
        </ZUITextView>
        {tooltip}
      </View>
      <ZUITextView variant="Sub2-Semi" testID={testID}>
        {value || '-'}
      </ZUITextView>
    </View>
  );
}

/** Two facts, one at each edge, and where text is large one below the other. */
export function FactRow({ children }: { children: ReactNode }) {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  return <View style={[styles.row, isTextLarge && styles.lines]}>{children}</View>;
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.s4 },
  lines: { flexDirection: 'column' },
  fact: { flexShrink: 1, justifyContent: 'space-between', gap: spacing.s1 },
  last: { alignItems: 'flex-end' },
  caption: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1, minHeight: 16 },
  shrink: { flexShrink: 1 },
  right: { textAlign: 'right' },
}));
