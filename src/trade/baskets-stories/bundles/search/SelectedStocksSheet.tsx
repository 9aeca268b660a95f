import { ScrollView } from 'react-native';

import { getStockId } from '@/constants/security';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { isAllowedCount, STOCK_COUNTS } from '@/trade/baskets-stories/bundles/bundleRules';
import { SelectedStocksSheetTestIDs } from '@/trade/baskets-stories/bundles/testIds';
import type { BundleStock } from '@/trade/baskets-stories/store/bundlesSlice';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { useFrame } from '@/ui/theme/device';
import { useTheme } from '@/ui/theme/useTheme';

import { StockDeleteRow } from './StockDeleteRow';

interface SelectedStocksSheetProps {
  isVisible: boolean;
  onDismiss: () => void;
  selectedStocks: readonly BundleStock[];
  onRemoveStock: (stockId: string) => void;
  onContinue: () => void;
}

export function SelectedStocksSheet({
  isVisible,
  onDismiss,
  selectedStocks,
  onRemoveStock,
  onContinue,
}: SelectedStocksSheetProps) {
  const { spacing } = useTheme();
  const { height } = useFrame();
  const texts = useActTranslations().bundle_search_screen;
  return (
    <ZelBottomSheetModal
      isVisible={isVisible}
      title={texts.selected_stocks_title}
      onDismiss={onDismiss}
    >
      <TextView color="materialOnSurfaceVariant">
        {interpolate(texts.min_max_text, STOCK_COUNTS)}
      </TextView>
      <ScrollView style={{ maxHeight: height * 0.8, marginVertical: spacing.s3 }}>
        {selectedStocks.map((stock) => (
          <StockDeleteRow
            key={stock.ticker}
            ticker={stock.ticker}
            exchange={stock.exchange}
            name={stock.name}
            onPress={() => onRemoveStock(getStockId(stock))}
          />
        ))}
      </ScrollView>
      <ZelButton
        type="primary"
        size="large"
        disabled={!isAllowedCount(selectedStocks.length)}
        testID={SelectedStocksSheetTestIDs.CONTINUE_BUTTON}
        onPress={onContinue}
      >
        {texts.continue_cta}
      </ZelButton>
    </ZelBottomSheetModal>
  );
}
