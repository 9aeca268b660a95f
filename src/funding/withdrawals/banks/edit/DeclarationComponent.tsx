import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Interpolate } from '@/localisation/interpolate';
import { CheckMark } from '@/ui/controls/CheckMark';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface DeclarationComponentProps {
  value: boolean;
  onChange: (value: boolean) => void;
  /** Parts in `<bold>` stand out. */
  label: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A statement that the customer makes, or takes back, by a press anywhere on it. */
export function DeclarationComponent({
  value,
  onChange,
  label,
  style,
  testID,
}: DeclarationComponentProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="checkbox"
      aria-label={label.replaceAll(/<\/?bold>/g, '')}
      aria-checked={value}
      showRipple={false}
      throttleTime={0}
      testID={testID}
      style={[styles.row, style]}
      onPress={() => onChange(!value)}
    >
      <View pointerEvents="none" aria-hidden>
        <CheckMark checked={value} size={16} />
      </View>
      <TextView variant="Body-Regular-Sm" style={[styles.label, !value && styles.pale]}>
        <Interpolate str={label} components={{ bold: <TextView variant="Body-Bolder-Sm" /> }} />
      </TextView>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.s2, paddingVertical: spacing.s2 },
  label: { flex: 1 },
  pale: { opacity: 0.4 },
}));
