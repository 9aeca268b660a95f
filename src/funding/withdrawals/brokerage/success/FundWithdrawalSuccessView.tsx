import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { dropRoutes } from '@/app/navigation/dropRoutes';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { TIMEOUT_DURATION } from '@/constants/limits';
import { ActRoutes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { SuccessMessage } from '@/ui/feedback/SuccessMessage';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { Receipt } from '@/ui/surfaces/Receipt';
import { addPackage } from '@/ui/testIds';

const testIds = addPackage({
  SUCCESS_TEXT: 'success_text',
  SUCCESS_CAPTION: 'success_caption',
});

/** Stays until its reader goes on, or for a while, and then gives way to the transfer history. */
export function FundWithdrawalSuccessView() {
  const { isWealthTransfer, amount, to } = useParams(ActRoutes.FUND_WITHDRAWAL_SUCCESS);
  const texts = useTranslations().fund_withdrawal_success_screen;
  const navigation = useAppNavigation();

  const forgetForm = useEffectEvent(() =>
    navigation.dispatch(dropRoutes(ActRoutes.FUND_WITHDRAWAL, ActRoutes.FUND_WITHDRAWAL_REASON)),
  );
  useEffect(() => forgetForm(), []);

  const goOn = () => navigation.replace(ActRoutes.TRANSFER_HISTORY);
  // A link or a notification may open another screen meanwhile, which mustn't be replaced.
  const isFocused = useIsFocused();
  useTimeout(goOn, isFocused ? TIMEOUT_DURATION.FUND_WITHDRAWAL_SUCCESS_SCREEN : undefined);

  return (
    <SuccessMessage
      title={texts.success_caption}
      text={isWealthTransfer ? texts.transfer_success_text : texts.success_text}
      titleTestID={testIds.SUCCESS_CAPTION}
      textTestID={testIds.SUCCESS_TEXT}
    >
      <Receipt amount={amount} to={to} onDone={goOn} />
    </SuccessMessage>
  );
}
