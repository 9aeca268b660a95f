/*
 * Offers the redeem page during sign-up, with one button for two steps. It applies the code first,
 * and after a success it changes its text and goes back. The cards of the history can't be opened
 * here.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useTranslations } from '@/localisation/context';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';

import { RedeemPage } from './RedeemPage';
import { useRedeem } from './useRedeem';

const testIds = addPackage({ APPLY_PROMO_CTA: 'APPLY_PROMO_CTA' });

/** The same for a new account. It leads back to the steps that are still to do. */
export function SignupRedeemContainer() {
  const { goBack } = useAppNavigation();
  const texts = useTranslations().brand_refresh.redeem_screen;
  // Once the code is applied, the button stays enabled even if canApply is false, since it is then
  // the way on.
  const entry = useRedeem();
  return (
    <RedeemPage
      entry={entry}
      isClickable={false}
      footer={
        <ZUIButton
          disabled={!entry.isApplied && !entry.canApply}
          showLoader={entry.isApplying}
          testID={testIds.APPLY_PROMO_CTA}
          onPress={entry.isApplied ? goBack : entry.apply}
        >
          {entry.isApplied ? texts.continue_cta : texts.apply_cta}
        </ZUIButton>
      }
    />
  );
}
