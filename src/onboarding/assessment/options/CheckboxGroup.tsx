import { Fragment } from 'react';
import { View } from 'react-native';

import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { AnswerError } from './AnswerError';

interface CheckboxGroupProps {
  options: readonly { label: string; value: string }[];
  value?: readonly string[];
  onChange: (value: string[]) => void;
  label?: string;
  showDivider?: boolean;
  error?: string;
  /** The value of the option under which the error stands. */
  errorTarget?: string;
}

const NONE: readonly string[] = [];

export function CheckboxGroup({
  options,
  value = NONE,
  onChange,
  label,
  showDivider = true,
  error,
  errorTarget,
}: CheckboxGroupProps) {
  const styles = useStyles();
  const toggle = (pressed: string) =>
    onChange(
      value.includes(pressed) ? value.filter((one) => one !== pressed) : [...value, pressed],
    );
  return (
    <View>
      {showDivider && <ZUIDivider style={styles.divider} />}
      {Boolean(label) && (
        <ZUITextView variant="Sub3-Semi" color="B01">
          {label}
        </ZUITextView>
      )}
      {options.map((option) => (
        <Fragment key={option.value}>
          <CheckboxWithLabel
            label={option.label}
            labelProps={{ variant: 'Body2-Reg', color: 'B01' }}
            value={value.includes(option.value)}
            style={styles.row}
            onChange={() => toggle(option.value)}
          />
          {option.value === errorTarget && <AnswerError text={error} />}
        </Fragment>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  divider: { marginBottom: spacing.s4 },
  row: { minHeight: 44, paddingVertical: spacing.s2 },
}));
