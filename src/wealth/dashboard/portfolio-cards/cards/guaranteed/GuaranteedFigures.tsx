/*
 * Draws two rows: a chip for the state of the term, and below it the current value beside the
 * value at maturity. The chip is looked up in a table keyed by state, and its row is left out when
 * the table has nothing for that state. The second row is drawn in every state, though its
 * maturity amount may be undefined.
 */
import { View } from 'react-native';

import { GuaranteedPortfolioStates } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { DATE_FORMAT, format } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import type { GroupedPortfolio } from '@/store/portfolio/records';
import { getTermState } from '@/store/portfolio/term';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { CurrentValue } from '@/wealth/dashboard/portfolio-cards/cards/CurrentValue';
import type { Chip } from '@/wealth/dashboard/portfolio-cards/cards/fundingStatus';
import { StatusChip } from '@/wealth/dashboard/portfolio-cards/cards/StatusChip';
import { useRowStyles } from '@/wealth/dashboard/portfolio-cards/cards/useRowStyles';
import { portfolioCardTestIDs as ids } from '@/wealth/dashboard/portfolio-cards/testIds';
import { PortfolioValue } from '@/wealth/dashboard/shared/PortfolioValue';

const { READY_FOR_LOCK_IN, LOCKED_IN, MATURED, PAYING_OUT } = GuaranteedPortfolioStates;

/** Where the term stands, what the money is worth now, and what it will be. */
export function GuaranteedFigures({ portfolio }: { portfolio: GroupedPortfolio }) {
  const styles = useRowStyles();
  const texts = useTranslations().grouped_portfolio_details_screen.guaranteed_card;
  const details = portfolio.guaranteedPortfolioDetails;
  const state = getTermState(portfolio);
  // Matured and paying out share this chip, as the term is over in both.
  const ended: Chip = { text: texts.matured_text, tone: 'settled' };
  // A partial table, so a state may lack a chip. READY_FOR_LOCK_IN has one only while
  // lockInCtaInfo is there: if the lock-in is merely disabled, the entry is undefined and the row
  // disappears, although the state is the same.
  const chips: Partial<Record<GuaranteedPortfolioStates, Chip>> = {
    [READY_FOR_LOCK_IN]: details?.lockInCtaInfo && { text: texts.ready_text, tone: 'moving' },
    [LOCKED_IN]: { text: texts.locked_in_text, tone: 'good' },
    [MATURED]: ended,
    [PAYING_OUT]: ended,
  };
  // The maturity date is shown inside this chip's row and for LOCKED_IN alone, so a state without
  // a chip can't show a date either.
  const chip = chips[state];
  return (
    <>
      {chip && (
        <View style={styles.row}>
          <StatusChip {...chip} />
          {state === LOCKED_IN && details?.maturityDate && (
            <ZUITextView variant="Caption1-Reg" color="B03">
              {interpolate(texts.matures_on_text, {
                date: format(details.maturityDate, DATE_FORMAT),
              })}
            </ZUITextView>
          )}
        </View>
      )}
      <View style={styles.row}>
        <CurrentValue portfolio={portfolio} />
        <PortfolioValue
          caption={texts.maturity_value_text}
          // Nothing is promised before the rate is locked in.
          amount={state === READY_FOR_LOCK_IN ? undefined : details?.maturityValue}
          currency={portfolio.currency}
          showInSameColor
          containerStyles={styles.end}
          labelTestID={ids.PORTFOLIO_RETURN_CAPTION}
          amountTestID={ids.PORTFOLIO_RETURN_AMOUNT}
        />
      </View>
    </>
  );
}
