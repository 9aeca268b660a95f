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
    <AnimatedRipple role="button" aria-label={undefined} style={styles.card} onPress={onPress}>
      <ZUIIcon source={icon} size={20} color="B07" />
      <View style={styles.text}>
        <ZUITextView variant="Caption1-Reg">{text}</ZUITextView>
        <ZUITextView variant="Caption1-Semi" color="B07">
          {action}
        </ZUITextView>
      </View>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ card, spacing }) => ({
  card: {
    ...card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s4,
  },
  text: { flex: 1, gap: spacing.s1 },
}));
