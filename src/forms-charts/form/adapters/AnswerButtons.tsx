/*
 * Shows the options as a wrapping row of small buttons that act as one radio group, with the error
 * text below. The choice belongs to the caller: a press sends the option's value to `onChange`,
 * and the look follows `value` on the next render.
 */
import { useId } from 'react';
import { View } from 'react-native';

import { RadioGroup } from '@/ui/controls/RadioGroup';
import { FieldInfo } from '@/ui/fields/FieldInfo';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPrefixToID } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

import type { RadioOption } from './RadioInputAdapter';

interface AnswerButtonsProps<Value> {
  /** The question. */
  label?: string;
  /**
   * Labels serve as text and React key alike, so two options can't share one.
   */
  options: readonly RadioOption<Value>[];
  value?: Value;
  disabled?: boolean;
  error?: string;
  onChange?: (value: Value) => void;
}

/** One answer out of a few short ones, such as yes and no. */
export function AnswerButtons<Value>({
  label,
  options,
  value,
  disabled,
  error,
  onChange,
}: AnswerButtonsProps<Value>) {
  const styles = useStyles();
  const errorId = useId();
  return (
    <View>
      <RadioGroup aria-label={label} aria-describedby={errorId} style={styles.row}>
        {options.map((option) => {
          // Sets both the look and `aria-checked`, so the two can't drift apart. With the values
          // true and false, an undefined `value` leaves both unchosen, since `===` keeps undefined
          // apart from false.
          const isChosen = option.value === value;
          return (
            <ZUIButton
              key={option.label}
              role="radio"
              aria-checked={isChosen}
              testID={addPrefixToID('radio-button')}
              disabled={disabled}
              type={isChosen ? 'light' : 'unselected'}
              size="small"
              textVariant="Caption1-Reg"
              throttleTime={0}
              containerStyle={styles.button}
              onPress={() => onChange?.(option.value)}
            >
              {option.label}
            </ZUIButton>
          );
        })}
      </RadioGroup>
      <FieldInfo id={errorId} state="error" variant="Caption2-Reg">
        {error}
      </FieldInfo>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s3, marginTop: spacing.s6 },
  button: { minWidth: 64, minHeight: 34 },
}));
