/*
 * Stacks a caption, a large amount and a note in one column, coloured by the popup theme. It holds
 * no state and formats nothing, so the strings appear as the caller passes them.
 */
import { View } from 'react-native';

import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import type { PopupTheme } from '@/wealth/information/popup-legacy/popupThemes';

import { CARD_THEMES } from './cardThemes';

interface CaptionedAmountProps {
  caption: string;
  amount: string;
  note: string;
  /**
   * Required, with no fallback here: it indexes CARD_THEMES directly, so a caller with an optional
   * theme must settle its default first.
   */
  theme: PopupTheme;
}

/** An amount between what it is and how it comes about. */
export function CaptionedAmount({ caption, amount, note, theme }: CaptionedAmountProps) {
  const look = CARD_THEMES[theme];
  return (
    <View style={{ gap: spacing.xxxxs }}>
      <AppText variant="caption1" color={look.label}>
        {caption}
      </AppText>
      <AppText variant="headline2" color={look.value}>
        {amount}
      </AppText>
      <AppText variant="caption1" color={look.description}>
        {note}
      </AppText>
    </View>
  );
}
