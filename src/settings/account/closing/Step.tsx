import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface StepLayoutProps {
  header: string;
  headerTestID?: string;
  testID: string;
  children: ReactNode;
}

/** As high as the page, so that the buttons stand at its foot. */
export function Step({ header, headerTestID, testID, children }: StepLayoutProps) {
  const styles = useStyles();
  return (
    <View testID={testID} style={styles.step}>
      <ZUITextView upperCase role="heading" variant="Label1-Wide" testID={headerTestID}>
        {header}
      </ZUITextView>
      {children}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ step: { flexGrow: 1, gap: spacing.s4 } }));
