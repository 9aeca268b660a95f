import { View } from 'react-native';

import { ZUIRadioButton } from './ZUIRadioButton';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface RadioButtonWithLabelProps<Value> {
  value: Value;
  label: string;
  subText?: string;
  isSelected: boolean;
  onSelect: (value: Value) => void;
  /** The selected row takes a press as well. */
  canReselect?: boolean;
  disabled?: boolean;
  optionBorderWidth?: number;
  testID?: string;
  labelTestID?: string;
}

/** One option of several; the whole row takes the press. */
export function RadioButtonWithLabel<Value extends string>({
  value,
  label,
  subText,
  isSelected,
  onSelect,
  canReselect = false,
  disabled = false,
  optionBorderWidth,
  testID,
  labelTestID,
}: RadioButtonWithLabelProps<Value>) {
  const styles = useStyles();
  const takesPress = canReselect || !isSelected;
  return (
    <AnimatedRipple
      role="radio"
      aria-label={undefined}
      aria-checked={isSelected}
      disabled={disabled}
      scaleOnPress={false}
      showRipple={takesPress}
      throttleTime={0}
      testID={testID}
      style={[styles.row, isSelected && styles.selected]}
      onPress={() => takesPress && onSelect(value)}
    >
      <View style={styles.mark}>
        <ZUIRadioButton
          value={value}
          status={isSelected ? 'checked' : 'unchecked'}
          borderWidth={optionBorderWidth}
          disabled={disabled}
        />
      </View>
      <View style={styles.texts}>
        <ZUITextView variant="Sub2-Semi" testID={labelTestID}>
          {label}
        </ZUITextView>
        {Boolean(subText) && (
          <ZUITextView variant="Caption1-Reg" color="B03">
            {subText}
          </ZUITextView>
        )}
      </View>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ card, colors, spacing }) => ({
  row: {
    ...card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    marginTop: spacing.s2,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
  },
  selected: { borderColor: colors.B07 },
  mark: { pointerEvents: 'none' },
  texts: { flex: 1 },
}));
