/*
 * Shows the exchange rates of the reporting currency in a bottom sheet. The rates and the currency
 * come from the store, and getConversionRateString turns them into the one line that the panel
 * displays. Visibility belongs to the parent.
 */
import { RatePanel } from '@/funding/withdrawals/brokerage/RatePanel';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { selectFxRates, selectReportingCurrency } from '@/store/trade-account/selectors';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';

import { getConversionRateString } from './getConversionRateString';

interface ExchangeRateModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  testID?: string;
}

/** Today's rates of the currency in which the account is reported. */
export function ExchangeRateModal({ isVisible, onDismiss, testID }: ExchangeRateModalProps) {
  const { conversion_rate_modal: texts } = useTranslations().brand_refresh;
  const text = getConversionRateString(
    useAppSelector(selectFxRates),
    useAppSelector(selectReportingCurrency),
  );
  // Without rates or a reporting currency the text is empty and no sheet is mounted, even when
  // isVisible is true.
  if (!text) return null;
  return (
    <ZUIBottomSheetModal
      isVisible={isVisible}
      title={texts.title}
      testID={testID}
      onDismiss={onDismiss}
    >
      <RatePanel text={text} />
    </ZUIBottomSheetModal>
  );
}
