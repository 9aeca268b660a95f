import type { ReactNode } from 'react';
import { View } from 'react-native';

import { cardHeaderTestIDs as ids } from '@/funding/recurring/auto-invest/setup/testIds';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface CardHeaderProps {
  title: string;
  badgeText?: string;
  icon: ReactNode;
}

export function CardHeader({ title, badgeText, icon }: CardHeaderProps) {
  const styles = useStyles();
  return (
    <View style={styles.row} testID={ids.CONTAINER}>
      <TextView variant="Body-Bolder-Lg" style={styles.title} testID={ids.TITLE}>
        {title}
      </TextView>
      {!!badgeText && (
        <ZelBadge
          tone="secondary"
          text={badgeText}
          textProps={{ upperCase: true }}
          style={styles.badge}
          testID={ids.BADGE}
        />
      )}
      {icon}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  title: { flex: 1 },
  badge: { alignSelf: 'center' },
}));
