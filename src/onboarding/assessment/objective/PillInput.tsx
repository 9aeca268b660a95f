/*
 * Shows a labelled radio group of pills and reports the value that is picked. The selection lives
 * in local state: a press sets it and then calls onChange, so the highlight doesn't depend on the
 * parent passing the value back.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { RadioOption } from '@/forms-charts/form/adapters/RadioInputAdapter';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { AppText } from '@/ui/text/AppText';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

interface PillInputProps {
  label: string;
  /**
   * Values must be unique, as they serve both as React keys and as the test for which pill is
   * selected.
   */
  options: readonly RadioOption<string>[];
  /** Only what it starts with. */
  value?: string;
  /**
   * Called on a press even when that pill is already selected.
   */
  onChange: (value: string) => void;
}

/** One answer out of a few short ones, side by side. */
export function PillInput({ label, options, value, onChange }: PillInputProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  // useState takes the prop on the first render only. A later change of value doesn't move the
  // selection; remounting with a new key does.
  const [selected, setSelected] = useState(value);
  return (
    <View>
      <AppText variant="body2" type="semiBold" color={colors.B01}>
        {label}
      </AppText>
      <RadioGroup aria-label={label} style={styles.row}>
        {options.map((option) => {
          // Without a starting value nothing matches, so no pill is checked at first.
          const isSelected = option.value === selected;
          return (
            <AnimatedRipple
              key={option.value}
              role="radio"
              aria-label={option.label}
              aria-checked={isSelected}
              hitSlop={4}
              throttleTime={0}
              style={[styles.pill, isSelected && styles.selected]}
              onPress={() => {
                setSelected(option.value);
                onChange(option.value);
              }}
            >
              <AppText variant="caption1" color={isSelected ? colors.primaryOnPrimary : colors.B03}>
                {option.label}
              </AppText>
            </AnimatedRipple>
          );
        })}
      </RadioGroup>
    </View>
  );
}

/**
 * Pills grow to share a row and wrap once they can't each have a width of 100. The radius of 18 is
 * half the least height of 36, which makes the ends of a one-line pill fully round.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s2, marginTop: spacing.s3 },
  pill: {
    flexGrow: 1,
    minWidth: 100,
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.s2,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: colors.B05,
    backgroundColor: colors.B06,
  },
  selected: { borderColor: colors.primaryOnFixedVariant, backgroundColor: colors.primaryPrimary },
}));
