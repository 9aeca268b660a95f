import { Children, type ReactNode } from 'react';
import { View } from 'react-native';

import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { makeStyles } from '@/ui/theme/useTheme';

/** A white panel with a divider between its rows. */
export function RowGroup({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.panel}>
      {Children.map(children, (row, index) => (
        <>
          {index > 0 && <ZUIDivider color="B06" style={styles.divider} />}
          {row}
        </>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  panel: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.W02,
  },
  divider: { width: 'auto', marginHorizontal: spacing.s4 },
}));
