import { View } from 'react-native';

import { CheckFilled } from '@/forms-charts/icons/CheckFilled';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

export function FDMaturedInfo({ message }: { message: string }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <ZUIIcon source={CheckFilled} size={16} color="GR02" />
      <ZUITextView variant="Body2-Reg" style={styles.text}>
        {message}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  text: { flex: 1 },
}));
