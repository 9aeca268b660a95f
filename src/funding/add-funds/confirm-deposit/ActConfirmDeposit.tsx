import { useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { useAppDispatch } from '@/store/hooks';
import { showActErrorBanner } from '@/store/ui/slice';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { PageWrapper } from '@/ui/wrappers/PageWrapper';

import { ConfirmDepositContainer } from './ConfirmDepositContainer';
import { SG_BANK_TRANSFERS } from './transferTypes';

const ERROR_TIME = 3000;

export function ActConfirmDeposit() {
  const dispatch = useAppDispatch();
  const params = useParams(ActRoutes.CONFIRM_DEPOSIT);
  const { replace } = useAppNavigation();
  const { confirm_deposit_screen, general } = useActTranslations();
  const [sessionExpired, setSessionExpired] = useState(false);

  useTimeout(() => setSessionExpired(false), sessionExpired ? ERROR_TIME : undefined);

  const setSessionExpiredFun = (message: string) => {
    dispatch(showActErrorBanner({ title: general.error_text, message }));
    setSessionExpired(true);
  };

  return (
    <PageWrapper
      product={ProductEnum.ACTIVE_TRADING}
      title={confirm_deposit_screen.confirm_deposit_caption}
    >
      <ConfirmDepositContainer
        {...params}
        product={ProductEnum.ACTIVE_TRADING}
        transferTypeList={SG_BANK_TRANSFERS}
        showCurrency={false}
        showPaymentType={false}
        showMasInfoIcon
        sessionExpired={sessionExpired}
        setSessionExpiredFun={setSessionExpiredFun}
        navigateToSuccessScreen={({ amount, to }) =>
          replace(ActRoutes.CONFIRM_DEPOSIT_SUCCESS, { amount, to })
        }
      />
    </PageWrapper>
  );
}
