import { useEffect, useRef, useState } from 'react';

import { signUpApi } from '@/auth/store/signUpApi';
import { useAppDispatch } from '@/store/hooks';

/** After this pause a code counts as typed. */
const TYPING_PAUSE = 600;
/** Until a check that got no answer is made again. */
const RETRY_PAUSE = 3000;

interface CheckedCode {
  code: string;
  isValid: boolean;
  /** What it brings, or what is wrong with it. */
  message?: string;
}

/** Asks the server about a promotion code. Answers nothing until it is known. */
export function usePromoCheck(code: string, onChecked?: (isValid: boolean) => void) {
  const dispatch = useAppDispatch();
  const [checked, setChecked] = useState<CheckedCode>();
  // Nobody types the code of an invitation, and with Google's or Apple's account one can sign up in a second.
  const [brought] = useState(code);
  const tell = useRef(onChecked);
  useEffect(() => {
    tell.current = onChecked;
  });
  useEffect(() => {
    if (code === '') return undefined;
    let isCurrent = true;
    let timer: ReturnType<typeof setTimeout>;
    const checkAfter = (pause: number) => {
      timer = setTimeout(() => dispatch(check), pause);
    };
    const finish = (isValid: boolean, message?: string) => {
      if (!isCurrent) return;
      setChecked({ code, isValid, message });
      tell.current?.(isValid);
    };
    const check = signUpApi.fetchPromoCode(
      code,
      ({ isValid, message }) => finish(isValid, message),
      (_, message) => {
        finish(false, message);
        // Nothing was said against the code: whoever was invited would sign up without the invitation.
        if (message === undefined && isCurrent) checkAfter(RETRY_PAUSE);
      },
    );
    checkAfter(code === brought ? 0 : TYPING_PAUSE);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [code, brought, dispatch]);
  return checked?.code === code ? checked : undefined;
}
