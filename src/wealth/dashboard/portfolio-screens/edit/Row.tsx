import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** A caption above its value. */
export function Row({ caption, value }: { caption: string; value: string }) {
  const styles = useStyles();
  return (
    <View accessible style={styles.row}>
      <ZUITextView variant="Caption1-Reg" color="B03">
        {caption}
      </ZUITextView>
      <ZUITextView variant="Sub3-Semi" color="B01">
        {value}
      </ZUITextView>
    </View>
  );
}

/** Rows side by side, each with the same share of the width. */
export function RowBox({ children }: { children: ReactNode }) {
  return <View style={useStyles().box}>{children}</View>;
}

const useStyles = makeStyles(({ colors, growLength, radius, spacing }) => ({
  row: { flexGrow: 1, flexBasis: growLength(96), justifyContent: 'space-between', gap: spacing.s1 },
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing.s4,
    padding: spacing.s4,
    borderRadius: radius.l,
    backgroundColor: colors.W02,
  },
}));
