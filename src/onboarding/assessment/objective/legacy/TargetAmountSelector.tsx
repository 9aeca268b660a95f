import { StyleSheet, View } from 'react-native';

import {
  type TargetAmountProps,
  toAmountSlider,
} from '@/onboarding/assessment/objective/amountSlider';
import { BaseSlider } from '@/ui/controls/BaseSlider';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { useTheme } from '@/ui/theme/useTheme';

/** The amount that an objective needs, in the older design. */
export function TargetAmountSelector({
  subLabel,
  ...amount
}: TargetAmountProps & { subLabel?: string }) {
  const { colors } = useTheme();
  const slider = toAmountSlider(amount);
  return (
    <View style={styles.selector}>
      <View style={styles.labels}>
        <AppText variant="body2" type="semiBold" color={colors.B01}>
          {amount.label}
        </AppText>
        {Boolean(subLabel) && (
          <AppText variant="body2" color={colors.B03}>
            {subLabel}
          </AppText>
        )}
      </View>
      <AppText variant="headline3" color={colors.B01}>
        {slider['aria-valuetext']}
      </AppText>
      <BaseSlider {...slider} />
    </View>
  );
}

const styles = StyleSheet.create({
  selector: { gap: spacing.xs },
  labels: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.xxxs },
});
