import { View } from 'react-native';

import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface FactRowProps {
  icon: IconSource;
  title: string;
  description: string;
}

export function FactRow({ icon, title, description }: FactRowProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <ZUIIcon source={icon} color="materialOnSurfaceVariant" />
      <View style={styles.texts}>
        <TextView variant="Body-Bolder-Md">{title}</TextView>
        <TextView color="materialOnSurfaceVariant">{description}</TextView>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  texts: { flex: 1 },
}));
