import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { RiskType } from '@/onboarding/assessment/store/options';
import { RadioRow } from '@/ui/controls/RadioRow';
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
    <RadioRow
      aria-label={`${title}: ${description}`}
      isSelected={selected}
      testID={testID}
      style={[styles.row, style]}
      onPress={() => onPress(value)}
    >
      <View style={styles.texts}>
        <ZUITextView variant="Sub3-Semi">{title}</ZUITextView>
        <ZUITextView variant="Body2-Reg" color="B03">
          {description}
        </ZUITextView>
      </View>
    </RadioRow>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: {
    gap: spacing.s4,
    paddingHorizontal: spacing.s6,
    paddingVertical: spacing.s4,
    borderBottomWidth: 1,
    borderBottomColor: colors.B05,
    borderRadius: 0,
  },
  texts: { flex: 1, gap: spacing.s1 },
}));
