import { useId } from 'react';
import { View } from 'react-native';

import { ZUIRadioButton } from '@/ui/controls/ZUIRadioButton';
import { FieldInfo } from '@/ui/fields/FieldInfo';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { RadioOption } from './adapters/RadioInputAdapter';

interface RadioButtonGroupProps<Value> {
  label: string;
  options: readonly RadioOption<Value>[];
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
        <View
          role="radiogroup"
          aria-label={label}
          {...{ 'aria-describedby': errorId }}
          {...arrowKeys('radio')}
        >
          {options.map((option) => {
            const isChosen = option.value === value;
            return (
              // One target for button and words: the row is the radio button.
              <AnimatedRipple
                key={option.label}
                role="radio"
                aria-label={option.label}
                aria-checked={isChosen}
                disabled={disabled}
                scaleOnPress={false}
                throttleTime={0}
                style={styles.row}
                onPress={() => onChange(option.value)}
              >
                <ZUIRadioButton
                  value={option.label}
                  status={isChosen ? 'checked' : 'unchecked'}
                  disabled={disabled}
                />
                <ZUITextView variant="Body2-Reg" color="B01" style={styles.option}>
                  {option.label}
                </ZUITextView>
              </AnimatedRipple>
            );
          })}
        </View>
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
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    borderRadius: 4,
  },
  option: { flex: 1 },
}));
