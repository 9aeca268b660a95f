import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZUIRadioButton } from '@/ui/controls/ZUIRadioButton';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface RadioSelectorProps<Value> {
  value: Value;
  onPress: (value: Value) => void;
  selected: boolean;
  title: string;
  description: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** One choice with its explanation. The whole row takes the press. */
export function RadioSelector<Value extends string>({
  value,
  onPress,
  selected,
  title,
  description,
  style,
  testID,
}: RadioSelectorProps<Value>) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="radio"
      aria-label={undefined}
      aria-checked={selected}
      throttleTime={0}
      scaleOnPress={false}
      testID={testID}
      style={[styles.row, style]}
      onPress={() => onPress(value)}
    >
      <ZUIRadioButton value={value} status={selected ? 'checked' : 'unchecked'} />
      <View style={styles.texts}>
        <ZUITextView variant="Sub3-Semi" color="B01">
          {title}
        </ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {description}
        </ZUITextView>
      </View>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.s3, paddingVertical: spacing.s2 },
  texts: { flex: 1, gap: 2 },
}));
