import { View } from 'react-native';

import { STORY_NAME_LENGTH_LIMIT } from '@/constants/limits';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as pie } from '@/forms-charts/icons/phosphor/chart-pie';
import { regular as globe } from '@/forms-charts/icons/phosphor/globe';
import { ellipsizeString } from '@/localisation/text';
import { DailyPulseKey } from '@/trade/baskets-stories/store/dailyPulse';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

export const IGCircleTestIDs = addPackage({
  portfolioInsightCircle: 'portfolioInsightCircle',
  marketInsightCircle: 'marketInsightCircle',
});

const icons = {
  [DailyPulseKey.portfolioinsights]: createIcon(pie, phosphor),
  [DailyPulseKey.marketInsights]: createIcon(globe, phosphor),
};

interface DailyPulseCircleProps {
  dailyPulseKey: DailyPulseKey;
  title: string;
  onPress: () => void;
  testID?: string;
}

/** What happened today. It is always new, so it has one look only. */
export function DailyPulseCircle({ dailyPulseKey, title, onPress, testID }: DailyPulseCircleProps) {
  const styles = useStyles();
  const { products } = useTheme();
  return (
    <AnimatedRipple
      role="button"
      aria-label={title}
      testID={testID}
      style={styles.tile}
      onPress={onPress}
    >
      <View style={styles.disc}>
        <ZUIIcon source={icons[dailyPulseKey]} size={28} color={products.brokerage.onAccent} />
      </View>
      <ZUITextView variant="Caption2-Reg" numberOfLines={2} style={styles.title}>
        {ellipsizeString(title, STORY_NAME_LENGTH_LIMIT)}
      </ZUITextView>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ growLength, products }) => ({
  tile: { width: growLength(78), alignItems: 'center', gap: 4 },
  disc: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: products.brokerage.accent,
  },
  title: { textAlign: 'center' },
}));
