import { useEffect, useEffectEvent, useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useEgiroMandatePolling } from '@/funding/recurring/egiro/useEgiroMandatePolling';
import { getEgiroLinkingAndLinkedBankAccounts } from '@/funding/recurring/store/egiroSelectors';
import { MandateStatus } from '@/funding/recurring/store/egiroStatuses';
import { fetchEgiroMandateBanks } from '@/funding/recurring/store/egiroThunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { AddEgiroFundParams } from './params';

/** The account that pays, and its mandate's status, which is watched until the bank has decided. */
export function useMandate({ mandateId, mandateStatus, ...target }: AddEgiroFundParams) {
  const dispatch = useAppDispatch();
  const { replace } = useAppNavigation();
  const { startPolling } = useEgiroMandatePolling();
  const account = useAppSelector(getEgiroLinkingAndLinkedBankAccounts).find(
    (one) => one.mandateId === mandateId,
  );
  const [polled, setPolled] = useState<MandateStatus>();
  const status = polled ?? account?.status ?? mandateStatus ?? MandateStatus.PENDING;

  const watch = useEffectEvent((id: string) => {
    const reloadBanks = () => dispatch(fetchEgiroMandateBanks());
    startPolling({
      mandateId: id,
      onSuccess: () => {
        setPolled(MandateStatus.ACTIVE);
        reloadBanks();
      },
      onInactiveMandate: () => {
        reloadBanks();
        replace(Routes.MANDATE_ERROR_SCREEN, target);
      },
    });
  });
  const isPending = status === MandateStatus.PENDING;
  useEffect(() => {
    if (mandateId && isPending) watch(mandateId);
  }, [mandateId, isPending]);

  return { account, status };
}
