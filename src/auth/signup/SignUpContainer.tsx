import { useState } from 'react';

import type { StepProps } from '@/onboarding/flow/step';

import type { PromoParams } from './promo/getPromoCode';
import { useBroughtCode } from './promo/useBroughtCode';
import { usePromoCheck } from './promo/usePromoCheck';
import { SignUp } from './SignUp';

/** The sign-up with the promotion that somebody brings along, or enters. */
export function SignUpContainer(props: StepProps<PromoParams>) {
  const brought = useBroughtCode(props.route.params);
  // Confirmed before it comes here: whoever signs up at once mustn't lose it to another check.
  const [entered, setEntered] = useState('');
  const isBroughtValid = usePromoCheck(brought)?.isValid ?? false;
  return (
    <SignUp
      {...props}
      promoCode={entered || brought}
      isValidPromo={entered !== '' || isBroughtValid}
      onPromoCode={setEntered}
    />
  );
}
