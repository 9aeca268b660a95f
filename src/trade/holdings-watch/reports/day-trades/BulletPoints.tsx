import { View } from 'react-native';

import { Interpolate } from '@/localisation/interpolate';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface BulletPointsProps {
  /** May hold `<Bold>` parts. */
  description: string;
  testID?: string;
}

export function BulletPoints({ description, testID }: BulletPointsProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.dot} />
      <ZUITextView variant="Body2-Reg" color="B01" testID={testID} style={styles.text}>
        <Interpolate
          str={description}
          components={{ Bold: <ZUITextView variant="Sub3-Semi" color="B01" /> }}
        />
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.s2 },
  dot: { width: 3, height: 3, marginTop: 9, borderRadius: 2, backgroundColor: colors.B01 },
  text: { flex: 1 },
}));
