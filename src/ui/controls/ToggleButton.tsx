/*
 * Draws options side by side as radio buttons and reports the one that is pressed. No state is
 * kept here: each option's value is compared with `value`, and `onChange` hands the pressed one
 * up, so the highlight moves once the caller passes the new value back. The chosen cell gets its
 * own background and text colour on top of the shared look.
 */
import { type StyleProp, type ViewStyle } from 'react-native';

import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { TypescaleKey } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { RadioGroup } from './RadioGroup';

interface ToggleOption<Value> {
  /** Its key, too. */
  label: string;
  value: Value;
  disabled?: boolean;
}

interface ToggleButtonProps<Value> {
  /** What is chosen here. */
  'aria-label': string;
  value: Value;
  /** Also for the option that is chosen already. */
  onChange: (value: Value) => void;
  options: readonly ToggleOption<Value>[];
  labelVariant?: TypescaleKey;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Laid over `labelStyle` on the chosen option. Both style the pressable cell, not the text in
   * it.
   */
  activeLabelStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<ViewStyle>;
}

/** A row of options that exclude each other. */
export function ToggleButton<Value>({
  'aria-label': label,
  value,
  onChange,
  options,
  labelVariant = 'Caption1-Semi',
  containerStyle,
  activeLabelStyle,
  labelStyle,
}: ToggleButtonProps<Value>) {
  const styles = useStyles();
  return (
    <RadioGroup aria-label={label} style={[styles.row, containerStyle]}>
      {options.map((option) => {
        // Strict equality: objects match by reference, so an equal copy leaves its option
        // unchosen, and two options with the same value are both shown as chosen.
        const isChosen = option.value === value;
        return (
          <AnimatedRipple
            key={option.label}
            role="radio"
            aria-label={option.label}
            aria-checked={isChosen}
            disabled={option.disabled}
            throttleTime={0}
            style={[
              styles.cell,
              labelStyle,
              isChosen && styles.chosen,
              isChosen && activeLabelStyle,
            ]}
            onPress={() => onChange(option.value)}
          >
            <ZUITextView variant={labelVariant} color={isChosen ? 'W01' : 'B03'}>
              {option.label}
            </ZUITextView>
          </AnimatedRipple>
        );
      })}
    </RadioGroup>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: { flexDirection: 'row', borderRadius: 4, backgroundColor: colors.W01 },
  cell: { borderRadius: 4, paddingVertical: spacing.s1, paddingHorizontal: spacing.s2 },
  chosen: { backgroundColor: colors.B01 },
}));
