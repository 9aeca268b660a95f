/*
 * Lists a portfolio's funds, one row each with name, ISIN and share. When isSG holds, a fund also
 * gets its document links and its foldable objective, and a divider separates it from the fund
 * before. The dismiss handler is only passed through, to the document links.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { Divider } from '@/ui/surfaces/Divider';
import { spacing } from '@/ui/theme/appTheme';
import { TextLink } from '@/wealth/information/popup-legacy/shared/TextLink';
import { useFunds } from '@/wealth/information/popup/cards/shared/compositionRows';
import { withPercent } from '@/wealth/information/popup/cards/shared/ShownRow';
import { fundsTestIds as testIds } from '@/wealth/information/popup/cards/shared/testIds';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';

import { CARD_THEMES, cardStyles } from './cardThemes';
import { FundDescriptionText } from './FundDescriptionText';
import { PopupTextRow } from './PopupTextRow';

/** The funds of a portfolio with their shares; in Singapore also their documents and objectives. */
export function Funds({ portfolioType, theme = 'light', onDismiss }: PopupCardProps) {
  // Decides the layout for the whole list: without it there are neither dividers, links nor
  // objectives.
  const { isSG } = useProductAndCountry();
  const funds = useFunds(portfolioType);
  // The divider is drawn above each fund but the first, so three funds get two dividers and none
  // trails the list. A fund without docs keeps an empty links row. The theme has to be passed on
  // to FundDescriptionText, whose own default is dark while this card's is light.
  return (
    <View testID={testIds.CONTAINER} style={cardStyles.list}>
      {funds.map(({ symbol, name, ISIN, share, docs, objective }, index) => (
        <Fragment key={symbol}>
          {isSG && index > 0 && (
            <Divider color={CARD_THEMES[theme].divider} marginTop={spacing.s} />
          )}
          <PopupTextRow
            isThemeDark={theme === 'dark'}
            title={name}
            subtitle={ISIN}
            value={withPercent(share)}
          />
          {isSG && (
            <>
              <View style={styles.links}>
                {docs?.map((doc) => (
                  <TextLink key={doc.url} {...doc} theme={theme} onDismiss={onDismiss} />
                ))}
              </View>
              <FundDescriptionText text={objective} theme={theme} />
            </>
          )}
        </Fragment>
      ))}
    </View>
  );
}

/**
 * Links that don't fit on one line wrap to the next, with the gap kept between the lines too.
 */
const styles = {
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: spacing.xxs,
    marginVertical: spacing.xxs,
  },
} as const;
