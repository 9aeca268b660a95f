import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { makeStyles } from '@/ui/theme/useTheme';

/** Inside a sheet that doesn't scroll itself: the footer stays in sight however long the content is. */
export function SheetBody({ children, footer }: { children: ReactNode; footer: ReactNode }) {
  const styles = useStyles();
  return (
    <>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <View style={styles.footer}>{footer}</View>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  // The padding leaves room for the focus ring.
  scroll: { flexGrow: 0, flexShrink: 1, margin: -spacing.s1 },
  content: { gap: spacing.s4, padding: spacing.s1 },
  footer: { gap: spacing.s3, marginTop: spacing.s4 },
}));
