import type { ReactNode } from 'react';
import { View } from 'react-native';

import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface PartyRowProps {
  icon: ReactNode;
  title: string;
  description?: string;
  titleColor?: 'materialOnSurface' | 'materialOnSurfaceVariant';
  /** Beside the texts, or below them where there is no room */
  tag?: ReactNode;
  /** At the right end */
  children?: ReactNode;
  testID?: string;
}

/** A bank account or a portfolio that takes part in a transfer. */
export function PartyRow({
  icon,
  title,
  description,
  titleColor,
  tag,
  children,
  testID,
}: PartyRowProps) {
  const styles = useStyles();
  return (
    <View style={styles.row} testID={testID}>
      {icon}
      <View style={styles.middle}>
        <View style={styles.texts}>
          <TextView variant="Body-Bolder-Md" color={titleColor}>
            {title}
          </TextView>
          {!!description && (
            <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
              {description}
            </TextView>
          )}
        </View>
        {tag}
      </View>
      {children}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  middle: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.s1,
  },
  texts: { flexGrow: 1, flexShrink: 1 },
}));
