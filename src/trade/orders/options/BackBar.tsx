import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CaretLeft } from '@/forms-charts/icons/CaretLeft';
import { useBackLabel } from '@/ui/bars/useBackLabel';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { makeStyles } from '@/ui/theme/useTheme';

interface BackBarProps {
  onBackPress: () => void;
  testIDs: { CONTAINER: string; BACK_BUTTON: string };
  children: ReactNode;
}

/** The row at the top of the option screens: the way back, and what the screen puts beside it. */
export function BackBar({ onBackPress, testIDs, children }: BackBarProps) {
  const styles = useStyles();
  return (
    <View testID={testIDs.CONTAINER} style={styles.bar}>
      <ZUIIconButton
        icon={CaretLeft}
        iconColor="B01"
        size={16}
        rippleRadius={16}
        hitSlop={16}
        scaleOnPress={false}
        aria-label={useBackLabel()}
        testID={testIDs.BACK_BUTTON}
        onPress={onBackPress}
      />
      {children}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 48,
    paddingHorizontal: spacing.s4,
  },
}));
