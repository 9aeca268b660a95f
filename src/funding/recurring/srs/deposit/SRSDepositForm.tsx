import { useEffect, useState } from 'react';

import { useInlineLoader } from '@/app/init/useInlineLoader';
import { useSubmit } from '@/app/product/useSubmit';
import { useLoad } from '@/app/request/useLoad';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { API_STATUS } from '@/constants/apiStatus';
import { LOADER_TAG } from '@/constants/names';
import { flowLabel, SRS_ADD_FUNDS_EVENTS } from '@/funding/recurring/srs/events';
import { type SRSDepositTarget, useSRSDeposit } from '@/funding/recurring/srs/useSRSDeposit';
import { useBankProof } from '@/funding/withdrawals/proof/useBankProof';
import { formatCurrency } from '@/localisation/amounts';
import type { StepProps } from '@/onboarding/flow/step';
import { logAnalytics } from '@/services/analytics/logEvent';
import { addBankDetail, fetchBankDetail } from '@/store/account/bankThunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FundSource } from '@/store/portfolio/constants';
import { fetchKycDetails } from '@/store/user/kycThunks';
import { getKycDetails, getUserDetails } from '@/store/user/onboardingSelectors';
import { getDisplayName, selectSRSDepositAmount } from '@/store/user/selectors';
import { setSRSDepositAmount } from '@/store/user/slice';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { showToast } from '@/ui/feedback/showToast';

import { AmountEntry } from './AmountEntry';
import { type BankValues, withoutDashes } from './bankForm';
import { BankStep } from './BankStep';
import { useSRSBank } from './useSRSBank';

interface SRSDepositFormProps extends Pick<StepProps, 'footer'> {
  target: SRSDepositTarget;
  isInOnboarding: boolean;
  /** The bank is on record, but the declarations are still to be made. */
  onNeedsDetails: (amount: number) => void;
}

/** Asks for the amount, and then for the SRS account that it comes from. */
export function SRSDepositForm(props: SRSDepositFormProps) {
  const { target, isInOnboarding, footer, onNeedsDetails } = props;
  const dispatch = useAppDispatch();
  const flow = flowLabel(isInOnboarding);
  useEffect(() => logAnalytics(SRS_ADD_FUNDS_EVENTS(flow).screenLoad), [flow]);

  const accounts = useStoreLoad(fetchBankDetail());
  // Who comes back from the declarations may be ready now.
  const kyc = useLoad((done, failed) => dispatch(fetchKycDetails(done, failed, isInOnboarding)), {
    refreshOnFocus: true,
  });
  const isDepositReady = useAppSelector((state) => getKycDetails(state).isSrsDepositReady ?? false);
  const name = useAppSelector((state) => getUserDetails(state)?.name ?? getDisplayName(state));
  const { banks } = useSRSBank();

  const pendingAmount = useAppSelector(selectSRSDepositAmount);
  // The onboarding mounts a step anew on the way back. Elsewhere the amount may be another portfolio's.
  const [text, setText] = useState(isInOnboarding ? String(pendingAmount ?? '') : '');
  const [hasAmount, setHasAmount] = useState(false);
  const amount = Number(text);
  // Once the pending instruction is recorded, who comes back here mustn't find it ready to be sent again.
  const isPending = Boolean(pendingAmount);
  const [wasPending, setWasPending] = useState(isPending);
  if (isPending !== wasPending) {
    setWasPending(isPending);
    if (wasPending) {
      setText('');
      setHasAmount(false);
    }
  }
  const { deposit, isDepositing } = useSRSDeposit(target);
  const { submit, isSubmitting } = useSubmit();
  const { submitWithProof, isBusy, otpSheet } = useBankProof();
  const isSending = isSubmitting || isDepositing || isBusy;
  useInlineLoader(LOADER_TAG.ONBOARDING_PROCEED, isSending);

  function onBankSaved() {
    if (!isInOnboarding) return onNeedsDetails(amount);
    submit((done, failed) => dispatch(fetchKycDetails(done, failed, true)), {
      lookAt: null,
      onDone: () => onNeedsDetails(amount),
    });
  }

  function onFinalSubmit({ bankName, accountNumber, hasAccount }: BankValues) {
    if (isSending) return;
    logAnalytics(SRS_ADD_FUNDS_EVENTS(flow).onSaveClick(amount));
    if (isDepositReady) return deposit(amount);
    dispatch(setSRSDepositAmount(amount));
    if (hasAccount) return onNeedsDetails(amount);
    const record = {
      accountName: name,
      accountNumber: withoutDashes(accountNumber),
      bankAccountName: null,
      bsbCode: null,
      bankName,
      swiftCode: banks.find(({ value }) => value === bankName)?.swiftCode ?? null,
      ibanNumber: null,
      fundSource: FundSource.SRS,
    };
    const outcome = { lookAt: 'account', onDone: onBankSaved } as const;
    submit((done, failed) => dispatch(addBankDetail(record, done, failed)), {
      ...outcome,
      onRefused: (message, failure) => {
        // Only somebody's very first account of the scheme takes no proof.
        if (failure?.response?.data?.code !== API_STATUS.OTP_VERIFY)
          return showToast(message, { type: 'error' });
        submitWithProof<void>({
          ...outcome,
          send: (proof, done, failed) =>
            dispatch(addBankDetail(record, done, failed, false, proof)),
        });
      },
    });
  }

  const failedLoads = [accounts, kyc].filter(({ hasFailed }) => hasFailed);
  if (failedLoads.length > 0)
    return <LoadFailed onRetry={() => failedLoads.forEach(({ retry }) => retry())} />;
  if (accounts.isLoading || kyc.isLoading) return <Loader />;

  const { currency } = target.portfolio;
  return hasAmount ? (
    <>
      <BankStep
        amountText={formatCurrency(amount, currency)}
        isDepositReady={isDepositReady}
        footer={footer}
        onChangeAmount={() => !isSending && setHasAmount(false)}
        onSubmit={onFinalSubmit}
      />
      {otpSheet}
    </>
  ) : (
    <AmountEntry
      value={text}
      currency={currency}
      footer={footer}
      onChange={setText}
      onNext={() => setHasAmount(true)}
    />
  );
}
