import { withErrorBoundary } from '@/app/errors/ErrorBoundaryWrapper';
import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { isStockId } from '@/constants/security';
import { ScreenReduxDataProvider } from '@/store/prices/screenData';
import type { RootState } from '@/store/rootReducer';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { StockDetailsContainer } from './StockDetailsContainer';
import { UnknownSecurity } from './UnknownSecurity';

const selectPrices = (state: RootState) => state.priceReducer;

function StockDetails() {
  const { securityId } = useParams(ActRoutes.STOCK_DETAILS);
  return (
    <ScreenWrapper>
      <ScreenReduxDataProvider focusAware selectorFn={selectPrices}>
        {isStockId(securityId) ? (
          <StockDetailsContainer key={securityId} stockId={securityId} />
        ) : (
          <UnknownSecurity />
        )}
      </ScreenReduxDataProvider>
    </ScreenWrapper>
  );
}

export const StockDetailsScreen = withErrorBoundary(StockDetails);
