import type { ReactNode } from 'react';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** A small line under the value of a row. */
export function SubText({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <ZUITextView variant="Caption2-Reg" color="B07" style={styles.text}>
      {children}
    </ZUITextView>
  );
}

const useStyles = makeStyles(({ fonts, spacing }) => ({
  text: { marginTop: -spacing.s2, textAlign: 'right', ...fonts.figures },
}));
