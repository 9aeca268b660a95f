/*
 * Chooses what a guaranteed portfolio's card shows from the state of its term. A dormant one gets
 * its own figures, one that awaits or has just confirmed its money gets a funding chip in the
 * footer, and the rest get the term's figures with an optional note. CardFrame surrounds all three
 * and receives the same card props.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { GuaranteedPortfolioStates } from '@/constants/portfolios';
import { Information } from '@/forms-charts/icons/Information';
import { getTermState } from '@/store/portfolio/term';
import { ZelBanner } from '@/ui/feedback/ZelBanner';
import { AddFundsButton } from '@/wealth/dashboard/portfolio-cards/cards/AddFundsButton';
import { CardFrame } from '@/wealth/dashboard/portfolio-cards/cards/CardFrame';
import type { PortfolioCardProps } from '@/wealth/dashboard/portfolio-cards/cards/cardProps';
import { DormantFigures } from '@/wealth/dashboard/portfolio-cards/cards/DormantFigures';
import { useRowStyles } from '@/wealth/dashboard/portfolio-cards/cards/useRowStyles';
import { portfolioCardTestIDs as ids } from '@/wealth/dashboard/portfolio-cards/testIds';

import { FundingChip } from './FundingChip';
import { GuaranteedFigures } from './GuaranteedFigures';

const { WAITING_FOR_FUNDS, DEPOSIT_CONFIRM, READY_FOR_LOCK_IN, DORMANT } =
  GuaranteedPortfolioStates;

interface GuaranteedCardProps extends PortfolioCardProps {
  /** Shown while the money waits for its rate. */
  lockIn: ReactNode;
  /**
   * Not read here; it travels to CardFrame with the rest of the card props.
   */
  kidsFrame: 'inside' | 'tab';
}

/** The body of both looks of a guaranteed portfolio's card. */
export function GuaranteedCard({ lockIn, ...card }: GuaranteedCardProps) {
  const styles = useRowStyles();
  // The signature has already taken lockIn out of card, so spreading card doesn't pass it on to
  // CardFrame.
  const { portfolio } = card;
  const state = getTermState(portfolio);
  if (state === DORMANT)
    return (
      <CardFrame {...card}>
        <DormantFigures portfolio={portfolio} />
      </CardFrame>
    );

  // These two states have no figures yet, so the frame gets no children. The button for adding
  // funds appears beside the chip only if CardFrame hands the footer a handler.
  if (state === WAITING_FOR_FUNDS || state === DEPOSIT_CONFIRM)
    return (
      <CardFrame
        {...card}
        renderFooter={(addFunds) => (
          <View style={styles.row}>
            <FundingChip portfolio={portfolio} />
            {addFunds && <AddFundsButton onPress={addFunds} />}
          </View>
        )}
      />
    );

  const details = portfolio.guaranteedPortfolioDetails;
  // The first message that isn't null or undefined wins, so a description of the lock-in hides
  // both the reason it is disabled and the message about maturity.
  const note =
    details?.lockInCtaInfo?.description ??
    details?.lockInDisabledMessage ??
    details?.maturityStateMessage;
  return (
    <CardFrame {...card} renderFooter={() => state === READY_FOR_LOCK_IN && lockIn}>
      <GuaranteedFigures portfolio={portfolio} />
      {note && (
        <ZelBanner
          font="small"
          tone="neutral"
          icon={Information}
          showFullPrimaryText
          primaryText={note}
          testID={ids.PORTFOLIO_BANNER}
        />
      )}
    </CardFrame>
  );
}
