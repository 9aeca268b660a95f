/*
 * Shows four fixed steps as a list, each an icon beside its translated text. The portfolio type
 * isn't used: the texts come from a hook without arguments, and the card only pairs them with
 * icons.
 */
import { View } from 'react-native';

import { AppText } from '@/ui/text/AppText';
import { getColor, spacing } from '@/ui/theme/appTheme';
import { useGuaranteedSteps } from '@/wealth/information/popup/cards/shared/useGuaranteedSteps';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';

import { ic_bank, ic_banknote_motion, ic_check_square, ic_padlock } from './cardIcons';
import { CARD_THEMES, cardStyles } from './cardThemes';

/** The way of the money through a guaranteed portfolio, step by step. */
export function GuaranteedReturnsPath({ theme = 'light' }: PopupCardProps) {
  const look = CARD_THEMES[theme];
  const { deposit, lockIn, bank, maturity } = useGuaranteedSteps();
  // The array's order is the order on screen. The const assertion keeps each pair a tuple, so that
  // destructuring yields an icon component and a string rather than a mix of both.
  const steps = [
    [ic_banknote_motion, deposit],
    [ic_padlock, lockIn],
    [ic_bank, bank],
    [ic_check_square, maturity],
  ] as const;
  // The text serves as key, so no two steps may read the same.
  return (
    <View role="list" style={cardStyles.stack}>
      {steps.map(([Icon, text]) => (
        <View key={text} role="listitem" style={styles.step}>
          <Icon color={getColor(look.link)} />
          <AppText variant="body2" color={look.label} style={styles.text}>
            {text}
          </AppText>
        </View>
      ))}
    </View>
  );
}

/**
 * The text takes the width left by the icon, so a long step wraps beside it rather than running
 * past the edge.
 */
const styles = {
  step: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, minHeight: 32 },
  text: { flex: 1 },
} as const;
