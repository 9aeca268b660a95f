import type { ReactNode } from 'react';
import { View } from 'react-native';

import { GuaranteedPortfolioStates } from '@/constants/portfolios';
import { Information } from '@/forms-charts/icons/Information';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import { ZelBanner } from '@/ui/feedback/ZelBanner';
import { AddFundsButton } from '@/wealth/dashboard/portfolio-cards/cards/AddFundsButton';
import { CardFrame } from '@/wealth/dashboard/portfolio-cards/cards/CardFrame';
import type { PortfolioCardProps } from '@/wealth/dashboard/portfolio-cards/cards/cardProps';
import { DormantFigures } from '@/wealth/dashboard/portfolio-cards/cards/DormantFigures';
import { useRowStyles } from '@/wealth/dashboard/portfolio-cards/cards/useRowStyles';
import { portfolioCardTestIDs as ids } from '@/wealth/dashboard/portfolio-cards/testIds';

import { FundingChip } from './FundingChip';
import { GuaranteedFigures } from './GuaranteedFigures';
import { getGuaranteedState } from './guaranteedState';

const { READY_FOR_LOCK_IN, LOCKED_IN, MATURED } = GuaranteedPortfolioStates;

interface GuaranteedCardProps extends PortfolioCardProps {
  /** Shown while the money waits for its rate. */
  lockIn: ReactNode;
  kidsFrame: 'inside' | 'tab';
}

/** The body of both looks of a guaranteed portfolio's card. */
export function GuaranteedCard({ lockIn, ...card }: GuaranteedCardProps) {
  const styles = useRowStyles();
  const { portfolio } = card;
  if (portfolio.status === PortfolioStatusEnum.DORMANT)
    return (
      <CardFrame {...card}>
        <DormantFigures portfolio={portfolio} />
      </CardFrame>
    );

  const state = getGuaranteedState(portfolio);
  if (state !== READY_FOR_LOCK_IN && state !== LOCKED_IN && state !== MATURED)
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
