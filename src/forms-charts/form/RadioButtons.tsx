/*
 * Draws a question with its options as radio rows and an error text below them. The caller holds
 * the answer: a press only hands the option's value to `onChange`, and the mark moves once `value`
 * comes back changed. The compact look swaps the outer margins for a small gap under the label.
 */
import { useId } from 'react';
import { View } from 'react-native';

import { RadioGroup } from '@/ui/controls/RadioGroup';
import { RadioRow } from '@/ui/controls/RadioRow';
import { FieldInfo } from '@/ui/fields/FieldInfo';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { RadioOption } from './adapters/RadioInputAdapter';

interface RadioButtonGroupProps<Value> {
  label: string;
  /**
   * Labels double as React keys, so they must differ within one question.
   */
  options: readonly RadioOption<Value>[];
  /**
   * Compared by `===`, so an object must be the same instance as the one in `options`. Without a
   * match no row is selected.
   */
  value?: Value;
  onChange: (value: Value) => void;
  disabled?: boolean;
  error?: string;
  showDivider?: boolean;
  /** Without room of its own above and below: the form spaces its fields. */
  isCompact?: boolean;
  testID?: string;
}

/** A question with its answers as the kit's radio buttons. */
export function RadioButtonGroup<Value = string>({
  label,
  options,
  value,
  onChange,
  disabled,
  error,
  showDivider = true,
  isCompact = false,
  testID,
}: RadioButtonGroupProps<Value>) {
  const styles = useStyles();
  // Links the group to the error text through `aria-describedby`; a generated id keeps several
  // questions on one screen apart.
  const errorId = useId();
  return (
    <View>
      {showDivider && <ZUIDivider style={styles.divider} />}
      <View testID={testID} style={!isCompact && styles.block}>
        <ZUITextView
          variant="ML-Wide"
          color="B01"
          style={isCompact ? styles.compactLabel : styles.label}
        >
          {label}
        </ZUITextView>
        <RadioGroup aria-label={label} aria-describedby={errorId}>
          {options.map((option) => (
            <RadioRow
              key={option.label}
              look="line"
              title={option.label}
              isSelected={option.value === value}
              disabled={disabled}
              onPress={() => onChange(option.value)}
            />
          ))}
        </RadioGroup>
        <FieldInfo id={errorId} state="error" variant="Caption2-Reg">
          {error}
        </FieldInfo>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  /** From edge to edge. */
  divider: { marginHorizontal: -spacing.s6 },
  block: { marginBottom: spacing.s6 },
  label: { marginTop: spacing.s6, marginBottom: spacing.s3 },
  compactLabel: { marginBottom: spacing.s1 },
}));
