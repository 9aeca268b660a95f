/*
 * Puts its children in a wrapping row on a rounded box, with a pointer at the top that ties the
 * remark to what stands above.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ic_tooltip_pointer as Pointer } from '@/forms-charts/graph/ic_tooltip_pointer';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

/** A remark on the figure above it: words and drawn amounts in one wrapping row. */
export function NoteBox({ children, testID }: { children: ReactNode; testID?: string }) {
  const styles = useStyles();
  const { colors } = useTheme();
  // The pointer and the box share the colour B06 so that they look like one shape; change them
  // together.
  return (
    <View style={styles.box} testID={testID}>
      <View style={styles.pointer}>
        <Pointer color={colors.B06} />
      </View>
      {children}
    </View>
  );
}

/**
 * The pointer is placed absolutely, so it takes no room in the row. It sticks out 11 points above
 * the box, which needs free space there.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    paddingHorizontal: spacing.s3,
    paddingVertical: spacing.s2,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  pointer: { position: 'absolute', top: -11, left: spacing.s5, transform: [{ rotate: '-90deg' }] },
}));
