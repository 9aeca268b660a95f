import { View } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { InstructionRow } from './useInstructionRows';

/** A field whose value is chosen elsewhere. */
export function SelectBox({ label, value, placeholder, onPress }: InstructionRow) {
  const styles = useStyles();
  return (
    <View style={styles.field}>
      <ZUITextView variant="Caption1-Reg" color="B03">
        {label}
      </ZUITextView>
      <AnimatedRipple
        role="button"
        aria-label={`${label} ${value ?? placeholder}`}
        scaleOnPress={false}
        style={styles.box}
        onPress={onPress}
      >
        <ZUITextView variant="Sub3-Semi" color={value ? 'B01' : 'B07'} style={styles.value}>
          {value ?? placeholder}
        </ZUITextView>
        <ZUIIcon source={CaretDown} size={12} color="B07" />
      </AnimatedRipple>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  field: { gap: spacing.s1 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    minHeight: spacing.s12,
    paddingHorizontal: spacing.s3,
    paddingVertical: spacing.s2,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: radius.s,
  },
  value: { flex: 1 },
}));
