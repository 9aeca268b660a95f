/*
 * Puts the redeem page together with its Apply button. One entry feeds both: the page shows and
 * changes its text, and the button reads whether it can be applied.
 */
import { useTranslations } from '@/localisation/context';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';

import { RedeemPage } from './RedeemPage';
import { useRedeem } from './useRedeem';

const testIds = addPackage({ APPLY_PROMO_CTA: 'APPLY_PROMO_CTA' });

export function RedeemContainer({ promo }: { promo?: string }) {
  const { apply_cta } = useTranslations().brand_refresh.redeem_screen;
  // Called once and passed down, since a second call would hold a text of its own that the button
  // knows nothing of.
  const entry = useRedeem(promo);
  return (
    <RedeemPage
      entry={entry}
      footer={
        <ZUIButton
          disabled={!entry.canApply}
          showLoader={entry.isApplying}
          testID={testIds.APPLY_PROMO_CTA}
          onPress={entry.apply}
        >
          {apply_cta}
        </ZUIButton>
      }
    />
  );
}
