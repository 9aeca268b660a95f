import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZUIIconButton, type ZUIIconButtonProps } from '@/ui/press/ZUIIconButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface RowWrapperProps {
  /** Up to two; one without a value leaves its place to the other. */
  items: readonly DataItemProps[];
  style?: StyleProp<ViewStyle>;
}

interface DataItemProps {
  label?: string;
  data?: string;
  /** Of a button beside the label. */
  iconProps?: ZUIIconButtonProps;
}

export function RowWrapper({ items, style }: RowWrapperProps) {
  const styles = useStyles();
  const shown = items.filter(({ label, data }) => label && data);
  if (shown.length === 0) return null;
  return (
    <View style={[styles.row, style]}>
      {shown.map((item) => (
        <DataItem key={item.label} {...item} />
      ))}
    </View>
  );
}

function DataItem({ label, data, iconProps }: DataItemProps) {
  const styles = useStyles();
  return (
    <View style={styles.item}>
      <View style={styles.label}>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {label}
        </ZUITextView>
        {iconProps && (
          <ZUIIconButton size={18} iconColor="B07" style={styles.icon} {...iconProps} />
        )}
      </View>
      <ZUITextView variant="Body2-Reg">{data}</ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ growLength, spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s3, marginBottom: spacing.s4 },
  item: { flexGrow: 1, flexShrink: 1, flexBasis: growLength(96), gap: spacing.s1 },
  label: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, minHeight: 18 },
  icon: { padding: 0 },
}));
