import { navigateUnchecked } from '@/app/navigation/navigation';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { PAYMENT_METHODS } from '@/constants/money';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { resetToDashboard } from '@/shared/onboarding/completeLater';
import { useAppDispatch } from '@/store/hooks';
import { reloadPlace } from '@/store/reloadPlace';
import { addPackage } from '@/ui/testIds';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { ConfirmDepositSuccessView } from './ConfirmDepositSuccessView';
import { useLeaveSuccess } from './useLeaveSuccess';

const testIDs = addPackage({ CONTAINER: 'act_add_funds_success_screen_container' });

export function ActAddFundsSuccess() {
  const dispatch = useAppDispatch();
  const { canGoBack } = useAppNavigation();
  const texts = useActTranslations().add_funds_success_screen;
  const params = useParams(ActRoutes.ADD_FUNDS_SUCCESS, ActRoutes.CONFIRM_DEPOSIT_SUCCESS);
  const { paymentMethod, isRegularTransfer, nextScreen = ActRoutes.TAB_HOME } = params;

  const goOn = useLeaveSuccess(() => {
    dispatch(reloadPlace('balances'));
    // Behind the onboarding lies nothing, and the home mustn't lead back here.
    if (canGoBack()) navigateUnchecked({ screen: nextScreen });
    else resetToDashboard();
  });

  return (
    <ScreenWrapper>
      <ConfirmDepositSuccessView
        testID={testIDs.CONTAINER}
        heading={texts.success_caption}
        message={isRegularTransfer ? texts.regular_transfer_success_text : texts.success_text}
        comment={paymentMethod === PAYMENT_METHODS.PAYNOW ? texts.comments_text : undefined}
        theme="light"
        amount={params.amount}
        to={params.to}
        onDone={goOn}
      />
    </ScreenWrapper>
  );
}
