import { View } from 'react-native';

import { ZUIRadioButton } from '@/ui/controls/ZUIRadioButton';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { darkTheme, makeStyles } from '@/ui/theme/useTheme';
import { RecText } from '@/wealth/create/recommender/RecText';

interface RecQuizOptionCardProps<Id extends string> {
  /** The value that it stands for. */
  id: Id;
  title: string;
  subtitle?: string;
  isSelected: boolean;
  variant: 'light_expanded' | 'light_minimized' | 'dark';
  onPress: (id: Id) => void;
}

/** One answer of several. The step keeps which is chosen. */
export function RecQuizOptionCard<Id extends string>({
  id,
  title,
  subtitle,
  isSelected,
  variant,
  onPress,
}: RecQuizOptionCardProps<Id>) {
  const isDark = variant === 'dark';
  const styles = useStyles({ theme: isDark ? darkTheme : undefined });
  return (
    <ThemeScope isDark={isDark}>
      <AnimatedRipple
        role="radio"
        aria-label={undefined}
        aria-checked={isSelected}
        throttleTime={0}
        style={[
          styles.card,
          variant === 'light_expanded' && styles.expanded,
          isSelected && styles.selected,
        ]}
        onPress={() => onPress(id)}
      >
        <View style={styles.texts}>
          <RecText variant={isSelected || subtitle ? 'subtitle3' : 'body2'}>{title}</RecText>
          {subtitle && (
            <RecText variant="caption1" tone="B03">
              {subtitle}
            </RecText>
          )}
        </View>
        <ZUIRadioButton value={id} status={isSelected ? 'checked' : 'unchecked'} />
      </AnimatedRipple>
    </ThemeScope>
  );
}

const useStyles = makeStyles(({ card, colors, spacing }) => ({
  card: {
    ...card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
  },
  expanded: { paddingVertical: spacing.s5 },
  selected: { borderColor: colors.B07, backgroundColor: colors.primaryContainerLow },
  texts: { flex: 1, gap: spacing.s1 },
}));
