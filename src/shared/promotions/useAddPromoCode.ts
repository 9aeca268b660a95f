import { useState } from 'react';

import { useSubmit } from '@/app/product/useSubmit';
import { apiAction, fillPath } from '@/app/request/apiAction';
import { sendOnce } from '@/app/request/sendOnce';
import { ApiUrls } from '@/constants/endpoints';
import { useTranslations } from '@/localisation/context';
import { PROMO_CODE_MODAL_EVENTS as EVENTS } from '@/services/analytics/funds';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';

interface PromoAnswer {
  message?: string;
}

/** Verifies and applies a promotion code. Nothing clears an earlier outcome but the setters. */
export function useAddPromoCode() {
  const dispatch = useAppDispatch();
  const { submit, isSubmitting: isApplyingPromoCode } = useSubmit();
  const { settings, add_promo_code: texts } = useTranslations();
  const [isVerifyingPromoCode, setVerifying] = useState(false);
  const [isVerifyCodeSuccess, setIsVerifyCodeSuccess] = useState(false);
  const [verifyPromoSuccessMessage, setVerifyMessage] = useState('');
  const [errorVerifyCode, setErrorVerifyCode] = useState('');
  const [isApplyCodeSuccess, setIsApplyCodeSuccess] = useState(false);
  const [errorApplyCode, setErrorApplyCode] = useState('');

  const verifyPromoCode = (code: string) => {
    setVerifying(true);
    dispatch(
      apiAction<PromoAnswer>({
        url: fillPath(`${ApiUrls.VALIDATE_PROMO_URL}{{code}}`, { code }),
        version: 2,
        onSuccess: ({ message = '' }) => {
          setVerifyMessage(message);
          setIsVerifyCodeSuccess(true);
          setVerifying(false);
          logAnalytics(EVENTS.VERIFY_PROMO_CLICK('success', message));
        },
        onFailure: (_, message) => {
          setErrorVerifyCode((earlier) => message || earlier || settings.somethingWentWrong);
          setVerifying(false);
          logAnalytics(EVENTS.VERIFY_PROMO_CLICK('failure', message));
        },
      }),
    );
  };

  /** The callbacks get the server's words. */
  const applyPromoCode = (
    code: string,
    onApplied?: (message?: string) => void,
    onRefused?: (message?: string) => void,
  ) => {
    if (code === '') return;
    submit<PromoAnswer>(
      (done, failed) =>
        dispatch(
          sendOnce<PromoAnswer>({
            url: fillPath(`${ApiUrls.ADDPROMO_URL}{{code}}`, { code }),
            version: 2,
            provenBy: ({ message }) => message,
            isWantedOnce: true,
            onSuccess: done,
            onFailure: failed,
          }),
        ),
      {
        lookAt: null,
        onDone: ({ message }) => {
          setIsApplyCodeSuccess(true);
          logAnalytics(EVENTS.APPLY_PROMO_CLICK('success', message));
          onApplied?.(message);
        },
        onRefused: (_, failure) => {
          const message = failure?.response?.data?.message;
          setErrorApplyCode((earlier) => message || earlier || texts.unknown_outcome_text);
          logAnalytics(EVENTS.APPLY_PROMO_CLICK('failure', message));
          onRefused?.(message);
        },
      },
    );
  };

  return {
    isVerifyingPromoCode,
    isVerifyCodeSuccess,
    verifyPromoSuccessMessage,
    errorVerifyCode,
    isApplyingPromoCode,
    isApplyCodeSuccess,
    errorApplyCode,
    verifyPromoCode,
    applyPromoCode,
    setErrorVerifyCode,
    setErrorApplyCode,
    setIsVerifyCodeSuccess,
    setIsApplyCodeSuccess,
  };
}

export type PromoCodeEntry = ReturnType<typeof useAddPromoCode>;
