import { View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import type { WithdrawalBanner } from '@/funding/withdrawals/withdrawalReasons';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface WithdrawalReasonNudgeProps {
  banner: Pick<WithdrawalBanner, 'title' | 'description'>;
  onPress: () => void;
}

/** Says on a reason page what else could be done with the money. */
export function WithdrawalReasonNudge({ banner, onPress }: WithdrawalReasonNudgeProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple role="button" aria-label={undefined} style={styles.card} onPress={onPress}>
      <View style={styles.texts}>
        <ZUITextView variant="Sub3-Semi">{banner.title}</ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {banner.description}
        </ZUITextView>
      </View>
      <ZUIIcon source={CaretRight} size={16} color="B07" />
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s4,
    borderRadius: radius.m,
    backgroundColor: colors.primaryContainerLow,
  },
  texts: { flex: 1, gap: spacing.s1 },
}));
