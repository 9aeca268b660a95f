import { View } from 'react-native';

import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface CrossSellCardProps {
  icon: IconSource;
  text: string;
  action: string;
  onPress: () => void;
}

/** Suggests one thing to do next. */
export function CrossSellCard({ icon, text, action, onPress }: CrossSellCardProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple role="button" aria-label={action} style={styles.card} onPress={onPress}>
      <ZUIIcon source={icon} size={20} color="B07" />
      <View style={styles.text}>
        <ZUITextView variant="Caption1-Reg">{text}</ZUITextView>
      </View>
      <ZUITextView variant="Caption1-Semi" color="B07" style={styles.action}>
        {action}
      </ZUITextView>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s4,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: radius.m,
    backgroundColor: colors.W02,
  },
  text: { flex: 1 },
  action: { maxWidth: '45%', textAlign: 'right' },
}));
