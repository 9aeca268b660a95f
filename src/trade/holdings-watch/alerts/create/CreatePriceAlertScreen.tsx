import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { LivePricesWrapper } from '@/trade/holdings-watch/alerts/LivePricesWrapper';
import { useTheme } from '@/ui/theme/useTheme';

import { CreatePriceAlertContainer } from './CreatePriceAlertContainer';

export function CreatePriceAlertScreen() {
  const { colors } = useTheme();
  const params = useParams(ActRoutes.CREATE_PRICE_ALERT);
  // A search above this screen comes back to it with another security.
  const key = `${params.stockId} ${params.alertData.alertId ?? ''}`;
  return (
    <LivePricesWrapper backgroundColor={colors.W02}>
      <CreatePriceAlertContainer key={key} {...params} />
    </LivePricesWrapper>
  );
}
