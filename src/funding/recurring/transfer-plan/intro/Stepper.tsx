import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { introTestIds as testIds } from './testIds';

interface StepperProps {
  index: number;
  /** A line leads down to the next step. */
  connected: boolean;
  title: string;
  description: string;
}

export function Stepper({ index, connected, title, description }: StepperProps) {
  const styles = useStyles();
  return (
    <View style={styles.row} testID={testIds.STEPPER_COMPONENT}>
      <View style={styles.rail}>
        <View style={styles.circle} testID={testIds.ICON_BOX}>
          <ZUITextView variant="HeaderSubtitle" color="W02">
            {index + 1}
          </ZUITextView>
        </View>
        {connected && <View style={styles.line} />}
      </View>
      <View style={[styles.texts, connected && styles.spaced]}>
        <ZUITextView variant="Sub3-Semi" testID={testIds.STEPPER_TITLE}>
          {title}
        </ZUITextView>
        <ZUITextView variant="Body2-Reg" color="B03" testID={testIds.STEPPER_DESC}>
          {description}
        </ZUITextView>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.s3 },
  rail: { alignItems: 'center' },
  circle: {
    width: spacing.s6,
    height: spacing.s6,
    borderRadius: spacing.s3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.B07,
  },
  line: { flex: 1, width: 1.5, backgroundColor: colors.B04 },
  texts: { flex: 1 },
  spaced: { paddingBottom: spacing.s5 },
}));
