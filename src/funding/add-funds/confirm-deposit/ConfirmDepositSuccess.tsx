import { brNavigate } from '@/app/links/brNavigate';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { GOTO_LINKS } from '@/constants/links';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { getCreationMessage } from '@/funding/add-funds/entry/creationMessage';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch } from '@/store/hooks';
import { refreshAfterChange } from '@/store/user/accountThunks';
import { PageWrapper } from '@/ui/wrappers/trade/PageWrapper';

import { ConfirmDepositSuccessView } from './ConfirmDepositSuccessView';
import { useLeaveSuccess } from './useLeaveSuccess';

export function ConfirmDepositSuccess() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { previousScreen, sourceScreen, amount, to } = useParams(
    Routes.DASHBOARD_CONFIRM_DEPOSIT_SUCCESS,
  );
  const { confirm_deposit_success_screen: texts, add_funds_screen } = useTranslations();

  const goOn = useLeaveSuccess(() => {
    const popupMessage = getCreationMessage(add_funds_screen, previousScreen);
    dispatch(refreshAfterChange({ popupMessage }));
    if (sourceScreen === Routes.TAB_PORTFOLIOS) navigate(Routes.TAB_PORTFOLIOS);
    else brNavigate(GOTO_LINKS[Routes.TAB_HOME]);
  });

  return (
    <PageWrapper hasGradientBackground product={ProductEnum.WEALTH} theme="dark">
      <ConfirmDepositSuccessView
        heading={texts.success_caption}
        message={texts.success_text}
        theme="dark"
        amount={amount}
        to={to}
        onDone={goOn}
      />
    </PageWrapper>
  );
}
