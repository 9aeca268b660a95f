import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { DocumentsButton } from '@/shared/onboarding/DocumentsButton';
import type { GroupedPortfolio } from '@/store/portfolio/records';
import { portfolioCardTestIDs as ids } from '@/wealth/dashboard/portfolio-cards/testIds';
import { PortfolioValue } from '@/wealth/dashboard/shared/PortfolioValue';

import { AddFundsButton } from './AddFundsButton';
import { CurrentValue } from './CurrentValue';
import { getStatusChip } from './fundingStatus';
import { StatusChip } from './StatusChip';
import { TransitBanner } from './TransitBanner';
import { useCardTitles } from './useCardTitles';
import { useFundingState } from './useFundingState';
import { useRowStyles } from './useRowStyles';

interface PortfolioStatusRowProps {
  portfolio: GroupedPortfolio;
  showAddFund: boolean;
  onAddFunds?: (portfolio: GroupedPortfolio) => void;
}

/** In place of the figures, until the first deposit is invested. */
export function PortfolioStatusRow({
  portfolio,
  showAddFund,
  onAddFunds,
}: PortfolioStatusRowProps) {
  const styles = useRowStyles();
  const texts = useTranslations().grouped_portfolio_details_screen;
  const titles = useCardTitles();
  const { isFundsInTransitOn, hasDeposit } = useFundingState(portfolio);
  const { currency, isTransferInProgress, fundsInTransit, fundsInTransitMessage } = portfolio;
  return (
    <>
      <View style={styles.row}>
        {isFundsInTransitOn ? (
          <CurrentValue portfolio={portfolio} />
        ) : (
          <StatusChip {...getStatusChip(portfolio, hasDeposit, texts)} testID={ids.WAITING_FUNDS} />
        )}
        {isFundsInTransitOn && isTransferInProgress ? (
          <PortfolioValue
            caption={titles.portfolioReturns}
            amount={0}
            currency={currency}
            showHyphen
            containerStyles={styles.end}
            labelTestID={ids.PORTFOLIO_RETURN_CAPTION}
            amountTestID={ids.PORTFOLIO_RETURN_AMOUNT}
          />
        ) : (
          showAddFund && <AddFundsButton onPress={() => onAddFunds?.(portfolio)} />
        )}
      </View>
      {isFundsInTransitOn && (Boolean(fundsInTransitMessage) || hasDeposit) && (
        <TransitBanner message={fundsInTransitMessage} />
      )}
      {fundsInTransit?.some(({ waitsForDocuments }) => waitsForDocuments) && <DocumentsButton />}
    </>
  );
}
