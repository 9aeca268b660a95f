/*
 * Lists the return figures of a cash portfolio, each under its label, and adds a disclaimer for
 * the two USD types. The hook supplies the rows, while the portfolio type decides which parts are
 * drawn. Rich values go through Interpolate, which fills in styled text for the tags in the
 * string.
 */
import { View } from 'react-native';

import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { Interpolate } from '@/localisation/interpolate';
import { AppText } from '@/ui/text/AppText';
import { CashDisclaimer } from '@/wealth/information/popup/cards/shared/CashDisclaimer';
import { cashReturnsTestIds as testIds } from '@/wealth/information/popup/cards/shared/testIds';
import { useCashReturnRows } from '@/wealth/information/popup/cards/shared/useCashReturnRows';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';

import { CARD_THEMES, cardStyles } from './cardThemes';

/** From the funds' return to the customer's. */
export function PopupCashReturns({ portfolioType, theme = 'light', onDismiss }: PopupCardProps) {
  const look = CARD_THEMES[theme];
  const rows = useCashReturnRows(portfolioType);
  // No rows means no card at all, and so no disclaimer either.
  if (!rows) return null;
  const isUsd = portfolioType === T.PLOVA_USD || portfolioType === T.PLOVA_HK_USD;
  // Three types show rows: PLOVA_USD and PLOVA_HK_USD with the disclaimer, CASH without it. Any
  // other type that has rows gets just the empty container.
  const isServed = isUsd || portfolioType === T.CASH;
  // The keys are the tag names that a rich value uses, so they have to match the translated
  // strings exactly, capitals included.
  const tags = {
    asterisk: <AppText variant="body1" color={look.value} />,
    SubText: <AppText variant="subtitle1" color={look.value} />,
  };
  // Labels are the row keys and must differ. The disclaimer takes its link as an element, so its
  // wording stays shared while this card sets the link's look.
  return (
    <View testID={testIds.CONTAINER} style={cardStyles.stack}>
      {isServed &&
        rows.map(({ label, value, isRich }) => (
          <View key={label} testID={testIds.RETURN_ROW}>
            <AppText variant="caption1" color={look.label} testID={testIds.RETURN_LABEL}>
              {label}
            </AppText>
            <AppText variant="headline3" color={look.value} testID={testIds.RETURN_VALUE}>
              {isRich ? <Interpolate str={value} components={tags} /> : value}
            </AppText>
          </View>
        ))}
      {isUsd && (
        <View testID={testIds.DISCLAIMER_CONTAINER}>
          <AppText variant="caption1" color={look.description} testID={testIds.DISCLAIMER_TEXT}>
            <CashDisclaimer
              portfolioType={portfolioType}
              link={<AppText variant="caption1" color={look.link} underlined />}
              onDismiss={onDismiss}
            />
          </AppText>
        </View>
      )}
    </View>
  );
}
