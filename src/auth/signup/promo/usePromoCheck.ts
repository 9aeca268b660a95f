import { useEffect, useRef, useState } from 'react';

import { signUpApi } from '@/auth/store/signUpApi';
import { useAppDispatch } from '@/store/hooks';

/** After this pause a code counts as typed. */
const TYPING_PAUSE = 600;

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
  const tell = useRef(onChecked);
  useEffect(() => {
    tell.current = onChecked;
  });
  useEffect(() => {
    if (code === '') return undefined;
    let isCurrent = true;
    const finish = (isValid: boolean, message?: string) => {
      if (!isCurrent) return;
      setChecked({ code, isValid, message });
      tell.current?.(isValid);
    };
    const check = signUpApi.fetchPromoCode(
      code,
      ({ isValid, message }) => finish(isValid, message),
      (_, message) => finish(false, message),
    );
    const timer = setTimeout(() => dispatch(check), TYPING_PAUSE);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [code, dispatch]);
  return checked?.code === code ? checked : undefined;
}
