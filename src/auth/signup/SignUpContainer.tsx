import { useState } from 'react';

import type { StepProps } from '@/onboarding/flow/step';

import { getPromoCode, type PromoParams } from './promo/getPromoCode';
import { usePromoCheck } from './promo/usePromoCheck';
import { SignUp } from './SignUp';

/** The sign-up with the promotion that somebody brings along, or enters. */
export function SignUpContainer(props: StepProps<PromoParams>) {
  const [promoCode, setPromoCode] = useState(() => getPromoCode(props.route.params));
  const isValidPromo = usePromoCheck(promoCode)?.isValid ?? false;
  return (
    <SignUp
      {...props}
      promoCode={promoCode}
      isValidPromo={isValidPromo}
      onPromoCode={setPromoCode}
    />
  );
}
