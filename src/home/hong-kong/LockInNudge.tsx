import { View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as lock from '@/forms-charts/icons/phosphor/lock';
import { useAppSelector } from '@/store/hooks';
import { selectPlovaGuaranteedLockInNudge } from '@/store/portfolio/selectors';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const Lock = createIcon(lock.regular, phosphor);

/** Reminds of a guaranteed rate that waits to be accepted. */
export function LockInNudge({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const nudge = useAppSelector(selectPlovaGuaranteedLockInNudge);
  if (!nudge) return null;
  return (
    <AnimatedRipple role="button" aria-label={undefined} style={styles.row} onPress={onPress}>
      <ZUIIcon source={Lock} color="B07" />
      <View style={styles.texts}>
        <ZUITextView upperCase variant="Label4-Wide" color="B07">
          {nudge.title}
        </ZUITextView>
        <ZUITextView variant="Caption1-Reg">{nudge.description}</ZUITextView>
      </View>
      <ZUIIcon source={CaretRight} size={16} color="B07" />
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    marginTop: spacing.s6,
    marginHorizontal: spacing.s4,
    padding: spacing.s4,
    borderRadius: 4,
    backgroundColor: colors.W01,
  },
  texts: { flex: 1 },
}));
