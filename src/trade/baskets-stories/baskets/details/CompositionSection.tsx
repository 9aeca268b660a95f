/*
 * Renders the holdings of a basket as a titled section, handing the stocks to a shared list in its
 * details look. A press on a row starts a trace and then pushes the security's page, passing on
 * the route that the section stands on. It loads nothing and keeps no state, so the caller must
 * already have the stocks.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { useActTranslations } from '@/localisation/context';
import { startTransaction } from '@/services/tracing';
import type { BasketStock } from '@/trade/discover/store/discoverThunks';
import { BasketCompositionList } from '@/trade/orders/entry/basket/BasketCompositionList';
import { useTheme } from '@/ui/theme/useTheme';

import { BasketSection } from './BasketSection';

interface CompositionSectionProps {
  stocks: readonly BasketStock[];
  /** The route that it stands on. */
  sourceScreen: string;
  testID?: string;
}

/** What a basket holds. Each row opens its security. */
export function CompositionSection({ stocks, sourceScreen, testID }: CompositionSectionProps) {
  const { spacing } = useTheme();
  const navigation = useAppNavigation();
  const { in_this_bundle_cta } = useActTranslations().smart_basket_details_screen;
  return (
    <BasketSection title={in_this_bundle_cta} testID={testID}>
      <BasketCompositionList
        look="details"
        composition={stocks}
        containerStyles={{ marginBottom: -spacing.s3 }}
        // On top, also when the basket was opened from a security.
        onPress={(stock) => {
          // Started ahead of the push, so that the trace also covers the navigation itself.
          startTransaction(SENTRY_TRANSACTIONS.STOCK_DETAILS);
          // The page gets an id worked out from the stock, not the stock object.
          navigation.push(ActRoutes.STOCK_DETAILS, { securityId: getStockId(stock), sourceScreen });
        }}
      />
    </BasketSection>
  );
}
