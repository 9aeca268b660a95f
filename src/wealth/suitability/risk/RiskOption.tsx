import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { RiskType } from '@/onboarding/assessment/store/options';
import { ZUIRadioButton } from '@/ui/controls/ZUIRadioButton';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface RiskOptionProps {
  value: RiskType;
  title: string;
  description: string;
  selected: boolean;
  onPress: (value: RiskType) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** One level of risk. */
export function RiskOption({
  value,
  title,
  description,
  selected,
  onPress,
  style,
  testID,
}: RiskOptionProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="radio"
      aria-label={`${title}: ${description}`}
      aria-checked={selected}
      scaleOnPress={false}
      throttleTime={0}
      testID={testID}
      style={[styles.row, selected && styles.selected, style]}
      onPress={() => onPress(value)}
    >
      <ZUIRadioButton value={value} status={selected ? 'checked' : 'unchecked'} />
      <View style={styles.texts}>
        <ZUITextView variant="Sub3-Semi">{title}</ZUITextView>
        <ZUITextView variant="Body2-Reg" color="B03">
          {description}
        </ZUITextView>
      </View>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: spacing.s4,
    paddingHorizontal: spacing.s6,
    paddingVertical: spacing.s4,
    borderBottomWidth: 1,
    borderBottomColor: colors.B05,
  },
  selected: { backgroundColor: colors.primaryContainerLow },
  texts: { flex: 1, gap: spacing.s1 },
}));
