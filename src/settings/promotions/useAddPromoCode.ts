/*
 * Gives a form two requests for a promotion code, one that checks it and one that applies it, each
 * with its own flags for progress, success and error. Both follow the same path: set the progress
 * flag, send the request, then store the outcome, clear the flag and log the event. The two don't
 * depend on each other here, so the order of checking and applying is up to the caller. The caller
 * also gets the setters, to reset an outcome before another attempt.
 */
import { useState } from 'react';

import { apiAction, fillPath } from '@/app/request/apiAction';
import { insistOnOutcome, sendOnce } from '@/app/request/sendOnce';
import { ApiUrls } from '@/constants/endpoints';
import { useTranslations } from '@/localisation/context';
import { PROMO_CODE_MODAL_EVENTS as EVENTS } from '@/services/analytics/funds';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';

/**
 * The message is optional, and both requests have to cope without it.
 */
interface PromoAnswer {
  message?: string;
}

/** Verifies and applies a promotion code. Nothing clears an earlier outcome but the setters. */
export function useAddPromoCode() {
  const dispatch = useAppDispatch();
  const { settings, add_promo_code: texts } = useTranslations();
  const [isVerifyingPromoCode, setVerifying] = useState(false);
  const [isVerifyCodeSuccess, setIsVerifyCodeSuccess] = useState(false);
  const [verifyPromoSuccessMessage, setVerifyMessage] = useState('');
  const [errorVerifyCode, setErrorVerifyCode] = useState('');
  const [isApplyingPromoCode, setApplying] = useState(false);
  const [isApplyCodeSuccess, setIsApplyCodeSuccess] = useState(false);
  const [errorApplyCode, setErrorApplyCode] = useState('');

  // After a refusal, a successful check leaves errorVerifyCode as it was, so both outcomes can be
  // set at once until the caller resets one.
  const verifyPromoCode = (code: string) => {
    setVerifying(true);
    dispatch(
      apiAction<PromoAnswer>({
        url: fillPath(`${ApiUrls.VALIDATE_PROMO_URL}{{code}}`, { code }),
        version: 2,
        // Without a message the stored text is empty, so success has to be read from the flag and
        // not from the text.
        onSuccess: ({ message = '' }) => {
          setVerifyMessage(message);
          setIsVerifyCodeSuccess(true);
          setVerifying(false);
          logAnalytics(EVENTS.VERIFY_PROMO_CLICK('success', message));
        },
        onFailure: (_, message) => {
          // The server's words come first, then an error that is already shown, then the general
          // text. If the first attempt gave "Expired" and the second fails without a message,
          // "Expired" stays.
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
    // An empty code ends here, before the progress flag is set. No request is sent and neither
    // callback runs.
    if (code === '') return;
    setApplying(true);
    // The same code may be underway from before the screen was left.
    const onFinish = insistOnOutcome();
    dispatch(
      sendOnce<PromoAnswer>({
        url: fillPath(`${ApiUrls.ADDPROMO_URL}{{code}}`, { code }),
        version: 2,
        onSuccess: ({ message }) => {
          setApplying(false);
          setIsApplyCodeSuccess(true);
          logAnalytics(EVENTS.APPLY_PROMO_CLICK('success', message));
          onApplied?.(message);
        },
        onFailure: (_, message) => {
          // The order is the same as for a check, but the last resort differs: without an answer
          // it isn't known whether the code was applied, and the text says so instead of calling
          // it a failure.
          setErrorApplyCode((earlier) => message || earlier || texts.unknown_outcome_text);
          setApplying(false);
          logAnalytics(EVENTS.APPLY_PROMO_CLICK('failure', message));
          // Passes on the raw message, which may be undefined, and not the text that was stored as
          // the error.
          onRefused?.(message);
        },
        onFinish,
      }),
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

/**
 * Lets other modules name the hook's result without listing its fields again.
 */
export type PromoCodeEntry = ReturnType<typeof useAddPromoCode>;
