import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { type CashbackPercentage, getCashbackValue } from '@/trade/baskets-stories/store/cashback';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

interface BundlePricingModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  cashbackPercentage?: CashbackPercentage;
}

/** Explains the cashback on a basket's fees. */
export function BundlePricingModal({ cashbackPercentage, ...sheet }: BundlePricingModalProps) {
  const { spacing } = useTheme();
  const { title, description } = useActTranslations().smart_order_screen.pricing_modal;
  const cashbackValue = getCashbackValue(cashbackPercentage);
  return (
    <ZUIBottomSheetModal {...sheet} title={title}>
      <ZUITextView variant="Body2-Reg" style={{ marginTop: spacing.s3 }}>
        {interpolate(description, { cashbackPercentage, cashbackValue })}
      </ZUITextView>
    </ZUIBottomSheetModal>
  );
}
