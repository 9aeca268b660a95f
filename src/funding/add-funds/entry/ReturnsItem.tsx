import { View } from 'react-native';

import { Information } from '@/forms-charts/icons/Information';
import { Interpolate } from '@/localisation/interpolate';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface ReturnsItemProps {
  label: string;
  /** What stands in `<value>` or `<highlight>` is drawn larger. */
  value: string;
  /** Brings an information icon. */
  onPress?: () => void;
  showBorder?: boolean;
}

export function ReturnsItem({ label, value, onPress, showBorder = true }: ReturnsItemProps) {
  const styles = useStyles();
  const large = <ZUITextView variant="Price4-Reg" />;
  return (
    <View style={[styles.cell, showBorder && styles.border]}>
      <View style={styles.label}>
        <ZUITextView variant="Label4-Wide" color="B03" upperCase style={styles.labelText}>
          {label}
        </ZUITextView>
        {onPress && (
          <AnimatedRipple role="button" aria-label={label} hitSlop={10} onPress={onPress}>
            <ZUIIcon source={Information} size={12} color="B03" />
          </AnimatedRipple>
        )}
      </View>
      <ZUITextView variant="Price5-Reg">
        <Interpolate str={value} components={{ value: large, highlight: large }} />
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  cell: { flex: 1, gap: spacing.s1 },
  border: {
    marginRight: spacing.s4,
    paddingRight: spacing.s2,
    borderRightWidth: 0.5,
    borderColor: colors.B05,
  },
  label: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  labelText: { flexShrink: 1 },
}));
