/*
 * Shows what a portfolio is worth beside what it has returned, then a dividend row and a transit
 * banner where there is something to tell. The figures come from the `portfolio` prop, but the
 * chosen return measure is read from the store by the portfolio's id. `getReturnPercent` turns
 * that choice into one percentage, which is rounded before the badge gets its number and
 * direction.
 */
import { View } from 'react-native';

import { PORTFOLIO_RETURN_OPTIONS } from '@/constants/portfolios';
import { roundOff } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import type { GroupedPortfolio } from '@/store/portfolio/records';
import { getPortfolio } from '@/store/portfolio/selectors';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { portfolioCardTestIDs as ids } from '@/wealth/dashboard/portfolio-cards/testIds';
import { Amount } from '@/wealth/dashboard/shared/Amount';
import { getChangeType } from '@/wealth/dashboard/shared/getChangeType';
import { getReturnPercentage } from '@/wealth/dashboard/shared/getReturnPercentage';

import { CurrentValue } from './CurrentValue';
import { Dividend } from './Dividend';
import { ReturnChangeComponent } from './ReturnChangeComponent';
import { TransitBanner } from './TransitBanner';
import { useCardTitles } from './useCardTitles';
import { useFundingState } from './useFundingState';

/** What an invested portfolio is worth and has earned, and what is on its way into it. */
export function CardFigures({ portfolio }: { portfolio: GroupedPortfolio }) {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  const titles = useCardTitles();
  const { portfoliosDetailsActive: texts } = useTranslations();
  const { isFundsInTransitOn } = useFundingState(portfolio);
  const { currency, fundsInTransitMessage } = portfolio;
  const returns = portfolio.portfolioReturns.value;
  // A missing value counts as 0, and the row is drawn only above 0, so both cases leave it out.
  const dividends = portfolio.dividendValue.value ?? 0;
  // The list's copy of the record doesn't hear of a choice made on the details.
  const measure = useAppSelector(
    (state) => getPortfolio(state, portfolio.id)?.portfolioReturnOption,
  );
  // The direction is judged from this rounded figure, the same one that is shown, so the two can't
  // contradict each other. Without a number there is no badge, though the amount stays.
  const percent = roundOff(getReturnPercent(portfolio, measure), 2);
  // The fund source's message wins; the transit text stands in only if that one is missing or
  // empty and funds are in transit. The ternary below matters: with `&&`, an empty string would
  // end up outside a text view, which React Native doesn't allow.
  const message =
    portfolio.additionalDataForFundSource?.message || (isFundsInTransitOn && fundsInTransitMessage);
  return (
    <>
      <View style={styles.row}>
        <CurrentValue portfolio={portfolio} />
        <View style={[styles.returns, isTextLarge && styles.below]}>
          <ZUITextView
            variant="Label4-Wide"
            color="B03"
            upperCase
            testID={ids.PORTFOLIO_RETURN_CAPTION}
          >
            {titles.portfolioReturns}
          </ZUITextView>
          <View style={styles.change}>
            <Amount amount={returns} currency={currency} testID={ids.PORTFOLIO_RETURN_AMOUNT} />
            {typeof percent === 'number' && (
              <ReturnChangeComponent changePercent={percent} changeType={getChangeType(percent)} />
            )}
          </View>
        </View>
      </View>
      {dividends > 0 && (
        <Dividend caption={texts.dividendsReceived} currency={currency} amount={dividends} />
      )}
      {message ? <TransitBanner message={message} /> : null}
    </>
  );
}

/**
 * The time-weighted figure comes ready-made from the record. For another measure, or none, the
 * percentage is worked out from the returns, the invested amount and the withdrawn amount.
 */
function getReturnPercent(portfolio: GroupedPortfolio, measure: string | undefined) {
  if (measure === PORTFOLIO_RETURN_OPTIONS.TIME_WEIGHTED) return portfolio.twrPercent;
  const returns = portfolio.portfolioReturns.value;
  // A missing invested amount counts as 0, but missing returns give no percentage at all, so that
  // an unknown result isn't shown as a real one.
  const invested = portfolio.investedAmount.value ?? 0;
  return returns === undefined
    ? undefined
    : getReturnPercentage(returns, invested, portfolio.withdrawnAmount);
}

/**
 * The returns start from a basis of 120 put through `growLength` and wrap under the value when the
 * row is too narrow. `below` comes later in the style array than `returns`, so its left alignment
 * wins for large text.
 */
const useStyles = makeStyles(({ growLength, spacing }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: spacing.s3,
  },
  returns: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: growLength(120),
    alignItems: 'flex-end',
    gap: spacing.s1,
  },
  below: { alignItems: 'flex-start' },
  change: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: spacing.s2,
    maxWidth: '100%',
  },
}));
