import { View } from 'react-native';

import { Clock } from '@/forms-charts/icons/Clock';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** When the money will have arrived. */
export function MethodsETA({ message, testID }: { message: string; testID?: string }) {
  const styles = useStyles();
  return (
    <View testID={testID} style={styles.line}>
      <ZUIIcon source={Clock} size={12} color="primaryPrimary" />
      <TextView variant="Body-Regular-Sm">{message}</TextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.s1 },
}));
