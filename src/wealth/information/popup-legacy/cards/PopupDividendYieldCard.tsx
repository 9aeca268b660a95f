/*
 * Shows a few years' dividend yields next to each other, each as a label above a percentage. The
 * hook supplies the years, Percentage adds the sign, and pressing anywhere on the container
 * expands the card through the shared event helper.
 */
import { View } from 'react-native';

import { addPackage } from '@/ui/testIds';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { PopupDataContainer } from '@/wealth/information/popup-legacy/shared/PopupDataContainer';
import { expandDividendYield } from '@/wealth/information/popup/cards/shared/cardEvents';
import { useDividendRows } from '@/wealth/information/popup/cards/shared/returnRows';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';

import { CARD_THEMES, cardStyles } from './cardThemes';
import { Percentage } from './Percentage';

const testIds = addPackage({
  CONTAINER: 'dividendContainer',
  DATA_ROW: 'dividendDataRow',
  YEAR: 'dividendYear',
  RETURNS: 'dividendReturns',
  PERCENTAGE: 'DividendPercentage',
});

/** What the portfolio paid out in the latest years, side by side. */
export function PopupDividendYieldCard(card: PopupCardProps) {
  // The card's theme is optional, and light is the fallback before the palette is looked up.
  const look = CARD_THEMES[card.theme ?? 'light'];
  const years = useDividendRows(card.portfolioType);
  // Hides the container along with the figures, so nothing pressable is left behind. An empty list
  // isn't caught here and would still draw the frame.
  if (!years) return null;
  // The press hands the whole card to the helper instead of calling the card's own handler from
  // here. Labels are the keys, so a year may appear only once.
  return (
    <PopupDataContainer onPress={() => expandDividendYield(card)}>
      <View testID={testIds.CONTAINER} style={[cardStyles.framed, styles.years]}>
        {years.map(({ label, value }) => (
          <View key={label} testID={testIds.DATA_ROW} style={styles.year}>
            <AppText variant="caption1" color={look.label} testID={testIds.YEAR}>
              {label}
            </AppText>
            <Percentage
              value={value}
              color={look.value}
              testIDs={{ value: testIds.RETURNS, sign: testIds.PERCENTAGE }}
            />
          </View>
        ))}
      </View>
    </PopupDataContainer>
  );
}

/**
 * The free width is shared out evenly around the years, so the layout holds for any number that
 * fits on one line.
 */
const styles = {
  years: { flexDirection: 'row', justifyContent: 'space-evenly' },
  year: { gap: spacing.xxxs },
} as const;
