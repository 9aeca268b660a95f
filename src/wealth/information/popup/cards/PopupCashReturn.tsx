/*
 * Turns the rows from `useCashReturnRows` into a table of details and values, and adds a
 * disclaimer with a link for flexi portfolios. The rows depend on the portfolio type and on the
 * user's tier, which is read from the store, so a change of tier recomputes them. Values marked
 * `isRich` go through `Interpolate` with the tags defined here; the others are shown as they are.
 */
import { View } from 'react-native';

import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { selectUserTier } from '@/store/user/selectors';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { getIsPlovaFlexiPortfolio } from '@/utils/portfolios';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';
import { Table } from '@/wealth/information/popup/shared/Table';

import { CardBody } from './CardBody';
import { CashDisclaimer } from './shared/CashDisclaimer';
import { cashReturnsTestIds as testIds } from './shared/testIds';
import { useCashReturnRows } from './shared/useCashReturnRows';

/** From the funds' return to the customer's, with the fee of the customer's tier. */
export function PopupCashReturns({ portfolioType, onDismiss }: PopupCardProps) {
  const texts = useTranslations().select_portfolio_new;
  const rows = useCashReturnRows(portfolioType, useAppSelector(selectUserTier));
  // Without rows the card is left out altogether, disclaimer included. The return has to stay
  // below the hooks, which must run in the same order on every render.
  if (!rows) return null;
  const isUsd = portfolioType === PORTFOLIO_TYPES.PLOVA_USD;
  // The keys have to match the tag names used in the rich values. The elements are empty because
  // they only lend their text style to what the tag encloses; the asterisk is styled differently
  // for the US dollar portfolio.
  const tags = {
    asterisk: <ZUITextView variant={isUsd ? 'Body2-Reg' : 'Body1-Reg'} />,
    SubText: <ZUITextView variant="Sub3-Semi" />,
  };
  return (
    <CardBody testID={testIds.CONTAINER}>
      <Table
        headerLeftLabel={texts.details_text}
        headerRightLabel={texts.values_text}
        data={rows.map(({ label, value, isRich }) => ({
          label,
          value: isRich ? <Interpolate str={value} components={tags} /> : value,
        }))}
      />
      {getIsPlovaFlexiPortfolio(portfolioType) && (
        <View testID={testIds.DISCLAIMER_CONTAINER}>
          <ZUITextView variant="Caption1-Reg" color="B03" testID={testIds.DISCLAIMER_TEXT}>
            <CashDisclaimer
              portfolioType={portfolioType}
              link={<ZUITextView variant="Caption1-Semi" color="B07" />}
              onDismiss={onDismiss}
            />
          </ZUITextView>
        </View>
      )}
    </CardBody>
  );
}
