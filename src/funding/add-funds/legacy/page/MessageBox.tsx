import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Information } from '@/forms-charts/icons/Information';
import { WarningTriangle } from '@/forms-charts/icons/WarningTriangle';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { makeStyles } from '@/ui/theme/useTheme';

import { MarkedText } from './MarkedText';

interface MessageBoxProps {
  message: string;
  isCaution?: boolean;
  showIcon?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function MessageBox({
  message,
  isCaution = false,
  showIcon = true,
  style,
}: MessageBoxProps) {
  const styles = useStyles();
  return (
    <View style={[styles.box, isCaution && styles.caution, style]}>
      {showIcon && (
        <ZUIIcon
          source={isCaution ? WarningTriangle : Information}
          size={16}
          color={isCaution ? 'G04' : 'B03'}
        />
      )}
      <MarkedText isSmall text={message} style={styles.text} />
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    marginTop: spacing.s3,
    padding: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  caution: { backgroundColor: colors.G03 },
  text: { flex: 1 },
}));
