import { RatePanel } from '@/funding/withdrawals/brokerage/RatePanel';
import { useActTranslations } from '@/localisation/context';
import { writeRate } from '@/localisation/writeRate';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';

import { rateTooltipTestIDs } from './testIds';

interface RateTooltipProps {
  tooltipModalVisible: boolean;
  setTooltipModalVisible: (isVisible: boolean) => void;
  rate: string;
  selectedFromCurrency: string;
  selectedToCurrency: string;
}

/** The quoted rate, and what is in it. */
export function RateTooltip({
  tooltipModalVisible,
  setTooltipModalVisible,
  rate,
  selectedFromCurrency,
  selectedToCurrency,
}: RateTooltipProps) {
  const texts = useActTranslations().convert_currency_screen.fx_rate_modal;
  return (
    <ZUIBottomSheetModal
      isVisible={tooltipModalVisible}
      title={texts.indicative_exchange_rate_caption}
      testID={rateTooltipTestIDs.EXCHANGE_RATE_MODAL}
      onDismiss={() => setTooltipModalVisible(false)}
    >
      <RatePanel text={writeRate(rate, selectedFromCurrency, selectedToCurrency)} />
    </ZUIBottomSheetModal>
  );
}
