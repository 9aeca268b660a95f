import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { STOCK_COUNTS } from '@/trade/baskets-stories/bundles/bundleRules';
import { SheetMessage } from '@/trade/baskets-stories/bundles/SheetMessage';
import { BundleLimitModalTestIDs } from '@/trade/baskets-stories/bundles/testIds';
import { ChoiceSheet } from '@/ui/sheets/ChoiceSheet';

interface BundleLimitModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  onSubmit: () => void;
}

/** Says how many stocks a bundle needs. */
export function BundleLimitModal({ isVisible, onDismiss, onSubmit }: BundleLimitModalProps) {
  const texts = useActTranslations().bundle_search_screen.bundle_limit_modal;
  return (
    <ChoiceSheet
      isVisible={isVisible}
      label={texts.title_text}
      primaryText={texts.continue_cta}
      testID={BundleLimitModalTestIDs.MODAL}
      onPrimaryPress={onSubmit}
      onDismiss={onDismiss}
    >
      <SheetMessage
        title={texts.title_text}
        description={interpolate(texts.description_text, STOCK_COUNTS)}
        testID={BundleLimitModalTestIDs.CONTENT}
      />
    </ChoiceSheet>
  );
}
