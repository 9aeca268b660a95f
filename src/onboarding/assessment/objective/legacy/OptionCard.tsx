import { StyleSheet, View } from 'react-native';

import type { InvestmentObjective } from '@/onboarding/assessment/store/options';
import type { ObjectiveOption } from '@/shared/onboarding/objectiveDefinition';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { useTheme } from '@/ui/theme/useTheme';

interface OptionCardProps {
  type: InvestmentObjective;
  option: Omit<ObjectiveOption, 'type'>;
  onChange?: (type: InvestmentObjective) => void;
  disabled?: boolean;
  divider?: boolean;
  testID?: string;
}

/** One objective, in the older design. */
export function OptionCard({
  type,
  option: { label, icon: Icon },
  onChange,
  divider = true,
  ...row
}: OptionCardProps) {
  const { colors } = useTheme();
  return (
    <View>
      <AnimatedRipple
        {...row}
        role="button"
        aria-label={label}
        scaleOnPress={false}
        style={styles.row}
        onPress={() => onChange?.(type)}
      >
        <Icon width={40} />
        <AppText variant="subtitle2" color={colors.B01} style={styles.label}>
          {label}
        </AppText>
      </AnimatedRipple>
      {divider && <ZUIDivider color="B05" />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing.m,
    paddingHorizontal: spacing.l,
  },
  label: { flex: 1, marginLeft: spacing.m },
});
