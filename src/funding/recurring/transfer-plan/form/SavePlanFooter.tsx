import { useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { PlanFooter } from '@/funding/recurring/transfer-plan/PlanFooter';
import { selectIsTransferUnderWay } from '@/funding/recurring/transfer-plan/selectors';
import { editTransferPlanTestIDs as testIDs } from '@/funding/recurring/transfer-plan/testIds';
import { useLocale, useTranslations } from '@/localisation/context';
import { TRANSFER_PLAN_EVENTS as EVENTS } from '@/services/analytics/funds';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { getUserTransferPlanById, selectIsTransferReceived } from '@/store/user/selectors';

import { InfoPopup } from './InfoPopup';
import type { PlanFormFooterProps } from './TransferPlanForm';

/** Saves the plan. While money is on its way it asks first, and once that has arrived it refuses. */
export function SavePlanFooter({ onSubmit, disabled }: PlanFormFooterProps) {
  const { navigate } = useAppNavigation();
  const { general, edit_transfer_plan_screen: texts } = useTranslations();
  const { defaultCurrency } = useLocale();
  const { currency = defaultCurrency } = useAppSelector(getUserTransferPlanById);
  const isReceived = useAppSelector(selectIsTransferReceived);
  const isUnderWay = useAppSelector(selectIsTransferUnderWay);
  const [popup, setPopup] = useState<'received' | 'underWay'>();
  const close = () => setPopup(undefined);

  const save = () => {
    logAnalytics(EVENTS.SAVE_AND_PROCEED_CLICK(currency));
    if (isReceived) setPopup('received');
    else if (isUnderWay) setPopup('underWay');
    else onSubmit();
  };

  return (
    <>
      <PlanFooter
        secondary={{
          children: general.add_portfolio_cta,
          testID: testIDs.ADD_PORTFOLIO_CTA,
          onPress: () => navigate(Routes.CHOOSE_PORTFOLIO_NEW),
        }}
        primary={{
          children: texts.transfer_cta,
          testID: testIDs.TRANSFER_CTA,
          disabled,
          onPress: save,
        }}
      />
      <InfoPopup
        visible={popup === 'received'}
        headerTitle={texts.processing_funds_text}
        bodyText={texts.received_deposit_text}
        submitText={texts.understand_text}
        onSubmit={() => {
          close();
          navigate(Routes.TAB_HOME);
        }}
      />
      <InfoPopup
        visible={popup === 'underWay'}
        headerTitle={texts.funds_transfer_process_text}
        bodyText={texts.confirmed_transfer_text}
        submitText={texts.proceed_cta}
        dismissText={texts.dismiss_cta}
        onDismiss={close}
        onSubmit={() => {
          close();
          onSubmit();
        }}
      />
    </>
  );
}
