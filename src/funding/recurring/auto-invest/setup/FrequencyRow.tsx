import { View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { autoInvestTestIds as ids } from '@/funding/recurring/auto-invest/testIds';
import { useTranslations } from '@/localisation/context';
import { Announced } from '@/ui/feedback/Announced';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface FrequencyRowProps {
  /** "Monthly on 15th" */
  value: string;
  error?: string;
  onPress?: () => void;
}

export function FrequencyRow({ value, error, onPress }: FrequencyRowProps) {
  const styles = useStyles();
  const { frequency_label } = useTranslations().brand_refresh.auto_invest_screen.setup_section;
  return (
    <View style={styles.block}>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        disabled={!onPress}
        testID={ids.FREQUENCY_SELECTOR}
        style={styles.row}
        onPress={onPress}
      >
        <View style={styles.texts}>
          <TextView
            variant="Body-Regular-Sm"
            color="materialOnSurfaceVariant"
            testID={ids.FREQUENCY_LABEL}
          >
            {frequency_label}
          </TextView>
          <TextView variant="Body-Bolder-Md" testID={ids.FREQUENCY_VALUE}>
            {value}
          </TextView>
        </View>
        <ZUIIcon source={CaretRight} size={12} color="primaryPrimary" />
      </AnimatedRipple>
      {!!error && (
        <Announced>
          <TextView variant="Body-Regular-Sm" color="systemCriticalCritical">
            {error}
          </TextView>
        </Announced>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  block: { gap: spacing.s2 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s3,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.materialSurfaceBright,
  },
  texts: { flex: 1 },
}));
