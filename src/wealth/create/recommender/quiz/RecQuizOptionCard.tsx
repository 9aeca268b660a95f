/*
 * Draws one answer as a card-like radio row with a title and an optional subtitle. It keeps no
 * state: the parent says whether it is selected, and a press only reports the id back.
 */
import { View } from 'react-native';

import { RadioRow } from '@/ui/controls/RadioRow';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { spacing } from '@/ui/theme/tokens';
import { RecText } from '@/wealth/create/recommender/RecText';

/**
 * Generic, so that the parent's handler gets its own union of ids and not just a string.
 */
interface RecQuizOptionCardProps<Id extends string> {
  /** The value that it stands for. */
  id: Id;
  title: string;
  subtitle?: string;
  isSelected: boolean;
  /**
   * Only 'dark' switches the theme, and only 'light_expanded' adds vertical padding.
   */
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
  return (
    <ThemeScope isDark={variant === 'dark'}>
      <RadioRow
        isMarkLast
        look="card"
        isSelected={isSelected}
        style={variant === 'light_expanded' && { paddingVertical: spacing.s5 }}
        onPress={() => onPress(id)}
      >
        <View style={{ flex: 1, gap: spacing.s1 }}>
          <RecText variant={isSelected || subtitle ? 'subtitle3' : 'body2'}>{title}</RecText>
          {subtitle && (
            <RecText variant="caption1" tone="B03">
              {subtitle}
            </RecText>
          )}
        </View>
      </RadioRow>
    </ThemeScope>
  );
}
