import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { STOCK_DETAILS_EVENTS } from '@/services/analytics/tradeSecurity';
import { StockCard } from '@/trade/security/components/StockCard';
import type { Security } from '@/trade/security/store/records';

import { Strip } from './Strip';

export function SimilarSecurities({ securities }: { securities?: readonly Security[] }) {
  const navigation = useAppNavigation();
  const texts = useActTranslations().stock_details_screen;
  if (!securities?.length) return null;
  // On top of this one, so that going back leads here.
  const open = (security: Security) => {
    logAnalytics(STOCK_DETAILS_EVENTS.stockDetailButton(security.ticker));
    navigation.push(ActRoutes.STOCK_DETAILS, {
      securityId: getStockId(security),
      sourceScreen: ActRoutes.STOCK_DETAILS,
    });
  };
  return (
    <Strip title={texts.similar_stocks_caption}>
      {securities.map((security) => (
        <StockCard
          key={getStockId(security)}
          {...security}
          variant="vertical"
          onPress={() => open(security)}
        />
      ))}
    </Strip>
  );
}
