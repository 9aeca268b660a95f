import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { selectAppCountry } from '@/localisation/store/selectors';
import { useAppSelector } from '@/store/hooks';
import { PageWrapper } from '@/ui/wrappers/PageWrapper';

import { ConfirmDepositContainer } from './ConfirmDepositContainer';
import { CONFIRM_DEPOSIT_EVENTS } from './events';
import { getTransferTypes } from './transferTypes';

export function DashboardConfirmDeposit() {
  const params = useParams(Routes.DASHBOARD_CONFIRM_DEPOSIT);
  const { replace } = useAppNavigation();
  const { confirm_deposit_screen: texts, add_fund_screen_new } = useTranslations();
  const transferTypeList = getTransferTypes(useAppSelector(selectAppCountry), {
    bank: add_fund_screen_new.fast_giro_option_text,
    other: texts.other_method_text,
  });
  return (
    <PageWrapper product={ProductEnum.WEALTH} title={texts.title_text}>
      <ConfirmDepositContainer
        {...params}
        product={ProductEnum.WEALTH}
        transferTypeList={transferTypeList}
        showCurrency
        showPaymentType
        showMasInfoIcon
        analytics={CONFIRM_DEPOSIT_EVENTS}
        navigateToSuccessScreen={(success) =>
          replace(Routes.DASHBOARD_CONFIRM_DEPOSIT_SUCCESS, success)
        }
      />
    </PageWrapper>
  );
}
