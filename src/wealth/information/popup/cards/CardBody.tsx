import type { ReactNode } from 'react';
import { View } from 'react-native';

import { makeStyles } from '@/ui/theme/useTheme';

/** The margins of a card that leads nowhere, and so has no frame. */
export function CardBody({ testID, children }: { testID?: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View testID={testID} style={styles.body}>
      {children}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  body: { gap: spacing.s3, padding: spacing.s4 },
}));
