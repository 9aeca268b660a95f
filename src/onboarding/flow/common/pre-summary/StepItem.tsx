import { View } from 'react-native';

import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { PRE_SUMMARY_TEST_IDS } from './testIds';

interface StepItemProps {
  title: string;
  desc: string;
  icon: IconSource;
  /** Only false draws the line to a next step. */
  lastItem?: boolean;
}

export function StepItem({ title, desc, icon, lastItem }: StepItemProps) {
  const styles = useStyles();
  return (
    <View testID={PRE_SUMMARY_TEST_IDS.STEPS_CONTAINER} style={styles.row}>
      <View style={styles.rail}>
        <ZUIIcon source={icon} size={22} color="B01" />
        {lastItem === false && <View style={styles.separator} />}
      </View>
      <View style={styles.texts}>
        <ZUITextView upperCase variant="Label3-Wide" numberOfLines={2}>
          {title}
        </ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {desc}
        </ZUITextView>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.s4 },
  rail: { alignItems: 'center', gap: spacing.s2 },
  separator: { width: 1, minHeight: 40, flexGrow: 1, backgroundColor: colors.B04 },
  texts: { flex: 1, gap: spacing.s1, paddingTop: 2 },
}));
