/*
 * Shows a forecast as one captioned amount, a list of rows and a disclaimer, all inside a
 * pressable container. The hook works out every figure from the card's props.
 */
import { View } from 'react-native';

import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { PopupDataContainer } from '@/wealth/information/popup-legacy/shared/PopupDataContainer';
import { useForecast } from '@/wealth/information/popup/cards/shared/useForecast';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';

import { CaptionedAmount } from './CaptionedAmount';
import { CARD_THEMES, cardStyles } from './cardThemes';
import { PopupTextRows } from './PopupTextRows';

/** What deposits are likely to grow to, and how far off that may be. */
export function PopupForecastCard(card: PopupCardProps) {
  const { theme = 'light' } = card;
  const forecast = useForecast(card);
  // Without a forecast the container isn't drawn either.
  if (!forecast) return null;
  // What remains after taking out the rows and the disclaimer is spread into CaptionedAmount, so
  // the forecast has to name its fields caption, amount and note.
  const { rows, disclaimer, ...likely } = forecast;
  // The card's own handler is passed on directly and may be undefined.
  return (
    <PopupDataContainer onPress={card.onPress}>
      <View style={cardStyles.framed}>
        <CaptionedAmount {...likely} theme={theme} />
        <PopupTextRows rows={rows} theme={theme} style={{ marginBottom: spacing.s }} />
        <AppText variant="caption1" color={CARD_THEMES[theme].description}>
          {disclaimer}
        </AppText>
      </View>
    </PopupDataContainer>
  );
}
