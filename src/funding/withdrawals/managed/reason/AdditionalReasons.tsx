import { View } from 'react-native';

import type { Withdrawal } from '@/store/portfolio/slice';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

type Reason = NonNullable<Withdrawal['allReasonsData']>[string];
export type SelectedReasons = Readonly<Record<string, boolean>>;

interface AdditionalReasonsProps extends Pick<
  Reason,
  'additionalReasonTitle' | 'additionalReasons'
> {
  selected: SelectedReasons;
  onToggle: (value: string) => void;
}

/** What lies behind the chosen reason, to be ticked. */
export function AdditionalReasons({
  additionalReasonTitle,
  additionalReasons = [],
  selected,
  onToggle,
}: AdditionalReasonsProps) {
  const styles = useStyles();
  if (additionalReasons.length === 0) return null;
  return (
    <View role="group" aria-label={additionalReasonTitle} style={styles.section}>
      <ZUITextView variant="Sub2-Semi">{additionalReasonTitle}</ZUITextView>
      <View style={styles.pills}>
        {additionalReasons.map(({ value, label }) => {
          const isSelected = selected[value] ?? false;
          return (
            <AnimatedRipple
              key={value}
              role="checkbox"
              aria-label={label}
              aria-checked={isSelected}
              throttleTime={0}
              style={[styles.pill, isSelected && styles.selected]}
              onPress={() => onToggle(value)}
            >
              <ZUITextView variant="Caption1-Reg" color={isSelected ? 'B07' : 'B03'}>
                {label}
              </ZUITextView>
            </AnimatedRipple>
          );
        })}
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  section: { gap: spacing.s3 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.s2, rowGap: spacing.s3 },
  pill: {
    minHeight: 36,
    justifyContent: 'center',
    paddingVertical: spacing.s2,
    paddingHorizontal: spacing.s3,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: 18,
    backgroundColor: colors.W02,
  },
  selected: { borderColor: colors.B07, backgroundColor: colors.primaryContainerLow },
}));
