import { View } from 'react-native';

import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

export const testIds = addPackage({
  CONTAINER: 'free_tade_contianer',
  COUNT: 'free_tade_count',
  REMAINING_FREE_TRADE_TEXT: 'remaining_free_tade_text',
  TOP_UP_TEXT: 'free_tade_topupText',
});

interface RemainingFreeTradesViewProps {
  count: number;
  remainingFreeTradesText: string;
  topupText: string;
  testID?: string;
}

/** How many trades are still free, and when there are more again. */
export function RemainingFreeTradesView({
  count,
  remainingFreeTradesText,
  topupText,
  testID = testIds.CONTAINER,
}: RemainingFreeTradesViewProps) {
  const styles = useStyles();
  return (
    <View testID={testID} style={styles.row}>
      <View style={styles.badge}>
        <ZUITextView variant="Price4-Reg" color="B07" testID={testIds.COUNT}>
          {count}
        </ZUITextView>
      </View>
      <View style={styles.texts}>
        <ZUITextView variant="Sub3-Semi" testID={testIds.REMAINING_FREE_TRADE_TEXT}>
          {remainingFreeTradesText}
        </ZUITextView>
        <ZUITextView upperCase variant="Caption2-Semi" color="B03" testID={testIds.TOP_UP_TEXT}>
          {topupText}
        </ZUITextView>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  badge: {
    minWidth: 40,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.s2,
    borderRadius: radius.m,
    backgroundColor: colors.primaryContainerLow,
  },
  texts: { flex: 1, gap: 2 },
}));
