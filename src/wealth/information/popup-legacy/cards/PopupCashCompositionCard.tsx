/*
 * Lists a portfolio's funds as dropdowns, with a general note below them. The name and share form
 * the title of each dropdown, and the fund's description is its content. Opening and closing is
 * left to PortfolioDropdown, so this card keeps no state.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { AppText } from '@/ui/text/AppText';
import { getColor, spacing } from '@/ui/theme/appTheme';
import { getEtfDescription } from '@/wealth/catalogue/store/etfDetails';
import { useFunds } from '@/wealth/information/popup/cards/shared/compositionRows';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';

import { ic_info_speech_bubble as Info } from './cardIcons';
import { CARD_THEMES, cardStyles } from './cardThemes';
import { cashCompositionTestIds as testIds } from './cashCompositionTestIds';
import { PortfolioDropdown } from './PortfolioDropdown';

/** The funds that hold the cash. Each opens to say what it does. */
export function PopupCashCompositionCard({ portfolioType, theme = 'light' }: PopupCardProps) {
  const { cash_composition_text } = useTranslations().select_portfolio_popup_tabs;
  const look = CARD_THEMES[theme];
  // The same hook feeds the Funds card, so both take their names and shares from one source.
  const funds = useFunds(portfolioType);
  // Each dropdown is told its position and the number of funds, from which it can tell whether it
  // is first or last: with two funds, index 1 is the last. The note isn't part of the loop, so it
  // shows even when there are no funds.
  return (
    <View style={cardStyles.list}>
      {funds.map((fund, index) => (
        <PortfolioDropdown
          key={fund.symbol}
          theme={theme}
          title={fund.name}
          titlePercentage={fund.share}
          index={index}
          numCompositions={funds.length}
        >
          <AppText variant="caption1" color={look.detail} testID={testIds.DETAIL_TEXT}>
            {getEtfDescription(fund)}
          </AppText>
        </PortfolioDropdown>
      ))}
      <View style={styles.note}>
        <Info color={getColor(look.icon)} />
        <AppText
          variant="caption1"
          color={look.description}
          testID={testIds.DESC_TEXT}
          style={styles.text}
        >
          {cash_composition_text}
        </AppText>
      </View>
    </View>
  );
}

/**
 * The note's text fills the space beside the icon and wraps there, with the icon centred against
 * its full height.
 */
const styles = {
  note: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, marginTop: spacing.xxs },
  text: { flex: 1 },
} as const;
