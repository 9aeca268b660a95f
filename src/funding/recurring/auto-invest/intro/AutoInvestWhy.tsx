import { View } from 'react-native';

import { autoInvestWhyTestIDs as ids } from '@/funding/recurring/auto-invest/introTestIds';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { Growth, HollowCandlesticks, Secure } from './whyIcons';

const ICONS = [Growth, HollowCandlesticks, Secure];

interface AutoInvestWhyProps {
  title: string;
  usp: readonly { title: string; desc: string }[];
  testID?: string;
}

export function AutoInvestWhy({ title, usp, testID = ids.WHY_CONTAINER }: AutoInvestWhyProps) {
  const styles = useStyles();
  return (
    <View style={styles.block} testID={testID}>
      <TextView role="heading" variant="Title-Bolder-Lg">
        {title}
      </TextView>
      {usp.map((reason, index) => {
        const Icon = ICONS[index];
        return (
          <View
            key={reason.title}
            style={styles.row}
            testID={`${ids.REASON_BLOCK}_${reason.title}`}
          >
            {Icon && (
              <View style={styles.icon}>
                <Icon width={20} />
              </View>
            )}
            <View style={styles.texts}>
              <TextView variant="Body-Bolder-Md">{reason.title}</TextView>
              <TextView color="materialOnSurfaceVariant">{reason.desc}</TextView>
            </View>
          </View>
        );
      })}
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  block: { gap: spacing.s4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  icon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
    backgroundColor: colors.primaryContainerLow,
  },
  texts: { flex: 1 },
}));
