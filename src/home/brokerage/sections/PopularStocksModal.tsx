import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { HOME_STOCKS_MODAL_EVENTS } from '@/services/analytics/tradeHomeAnalytics';
import { useAppSelector } from '@/store/hooks';
import { selectTrendingStocks } from '@/store/trade-user/selectors';
import { fetchTrendingStocks } from '@/store/trade-user/thunks';
import { StockCard } from '@/trade/security/components/StockCard';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';

interface PopularStocksModalProps {
  isVisible: boolean;
  onDismiss: () => void;
}

/** What other customers look for most. */
export function PopularStocksModal({ isVisible, onDismiss }: PopularStocksModalProps) {
  const navigation = useAppNavigation();
  const { caption, discover_cta } = useActTranslations().home_screen.popular_stocks_modal;
  const stocks = useAppSelector(selectTrendingStocks);
  useStoreLoad(fetchTrendingStocks(), { isEnabled: isVisible });
  return (
    <ZUIBottomSheetModal isVisible={isVisible} title={caption} onDismiss={onDismiss}>
      <View>
        {stocks.map((stock, index) => (
          <StockCard
            key={getStockId(stock)}
            {...stock}
            viewDetailsOnPress
            detailsScreenProps={{ sourceScreen: 'Homepage' }}
            onPress={() => {
              logAnalytics(HOME_STOCKS_MODAL_EVENTS.itemClick(index));
              onDismiss();
            }}
          />
        ))}
      </View>
      <ZUIButton
        variant="outlined"
        onPress={() => {
          logAnalytics(HOME_STOCKS_MODAL_EVENTS.discoverClick());
          onDismiss();
          navigation.navigate(ActRoutes.DISCOVER);
        }}
      >
        {discover_cta}
      </ZUIButton>
    </ZUIBottomSheetModal>
  );
}
