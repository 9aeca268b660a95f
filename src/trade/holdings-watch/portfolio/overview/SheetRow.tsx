/*
 * Lays out one line of a sheet, with its content at the start and a value at the end. Whether it
 * gets a press handler decides its form: a pressable row with a caret, or a plain highlighted box.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { makeStyles } from '@/ui/theme/useTheme';

interface SheetRowProps {
  children: ReactNode;
  value: ReactNode;
  /** Without it the row is the sheet's total. */
  onPress?: () => void;
  testID?: string;
}

/** A line of the sheets for dividends and realised returns. */
export function SheetRow({ children, value, onPress, testID }: SheetRowProps) {
  const styles = useStyles();
  const split = useSplit();
  // Built once, so both forms place their content and value in the same way.
  const content = (
    <View style={split.row}>
      <View style={split.start}>{children}</View>
      {value}
    </View>
  );
  // The total adds its background and padding on top of the row style, and so keeps the same
  // minimum height of 52.
  if (!onPress) return <View style={[styles.row, styles.total]}>{content}</View>;
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      scaleOnPress={false}
      testID={testID}
      style={styles.row}
      onPress={onPress}
    >
      {content}
      <ZUIIcon source={CaretRight} size={12} color="B04" />
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, minHeight: 52 },
  total: {
    marginBottom: spacing.s4,
    paddingHorizontal: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.neutralContainer,
  },
}));
