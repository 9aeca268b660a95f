import { View } from 'react-native';

import { autoInvestStepsTestIDs as ids } from '@/funding/recurring/auto-invest/introTestIds';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface AutoInvestStepsProps {
  title: string;
  steps: readonly string[];
}

export function AutoInvestSteps({ title, steps }: AutoInvestStepsProps) {
  const styles = useStyles();
  return (
    <View style={styles.block} testID={ids.CONTAINER}>
      <TextView role="heading" variant="Title-Bolder-Lg" testID={ids.TITLE}>
        {title}
      </TextView>
      {steps.map((step, index) => (
        <View key={step} style={styles.step} testID={ids.STEP_ITEM}>
          <View style={styles.number}>
            <TextView variant="Label-Bolder-Lg" color="primaryOnContainer">
              {index + 1}
            </TextView>
          </View>
          <TextView style={styles.text}>{step}</TextView>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  block: { gap: spacing.s4 },
  step: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  number: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: colors.primaryContainer,
  },
  text: { flex: 1 },
}));
