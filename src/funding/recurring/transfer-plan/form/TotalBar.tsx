import { View } from 'react-native';

import { transferPlanFormTestIDs as testIDs } from '@/funding/recurring/transfer-plan/testIds';
import { getNumberWithPercentSign } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { Announced } from '@/ui/feedback/Announced';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { WHOLE } from './planValues';

/** Stands above the buttons, and says why they wait while the shares don't add up. */
export function TotalBar({ percentage }: { percentage: number }) {
  const styles = useStyles();
  const texts = useTranslations().transfer_plan_form;
  const isComplete = percentage === WHOLE;
  return (
    <Announced onlyChanges>
      <View style={[styles.bar, isComplete && styles.complete]}>
        <TextView variant="Body-Regular-Md" style={styles.text}>
          {isComplete ? texts.total_text : texts.total_error_text}
        </TextView>
        <TextView variant="Body-Bolder-Md" testID={testIDs.TOTAL_PERCENTAGE}>
          {getNumberWithPercentSign(percentage)}
        </TextView>
      </View>
    </Announced>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  bar: {
    flexDirection: 'row',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s2,
    backgroundColor: colors.systemCriticalContainerLow,
  },
  complete: { backgroundColor: colors.systemPositiveContainerLow },
  text: { flex: 1 },
}));
