import { View } from 'react-native';

import { ZelCard } from '@/ui/surfaces/ZelCard';
import { makeStyles } from '@/ui/theme/useTheme';

import { Explained } from './Explained';
import type { StatusStep } from './status';

/** What is still to come; the first step is under way. */
export function StatusTimeline({ steps }: { steps: readonly StatusStep[] }) {
  const styles = useStyles();
  return (
    <ZelCard outline spacious borderRadius="medium">
      <View role="list" style={styles.list}>
        {steps.map((step, place) => (
          <View key={step.title} role="listitem" style={styles.step}>
            <View style={styles.rail}>
              <View style={[styles.dot, place === 0 && styles.current]} />
              {place < steps.length - 1 && <View style={styles.line} />}
            </View>
            <Explained {...step} />
          </View>
        ))}
      </View>
    </ZelCard>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  list: { gap: spacing.s6 },
  step: { flexDirection: 'row', gap: spacing.s3 },
  rail: { alignItems: 'center', gap: spacing.s1, paddingTop: spacing.s1 },
  dot: {
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: colors.materialOutline,
  },
  current: { borderColor: colors.G04, backgroundColor: colors.G04 },
  line: {
    flex: 1,
    width: 2,
    marginBottom: -spacing.s6,
    backgroundColor: colors.materialOutlineVariant,
  },
}));
