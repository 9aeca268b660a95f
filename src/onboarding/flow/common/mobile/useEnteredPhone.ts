import { useState } from 'react';

import { formatPhone } from '@/shared/account/phone';
import { useAppSelector } from '@/store/hooks';

/** The number that a code went to last. It stays when the account is read back without one. */
export function useEnteredPhone() {
  const details = useAppSelector((state) => state.userReducer.userInfo.mobileDetails);
  const stored = formatPhone(details ?? {});
  const [phone, setPhone] = useState(stored);
  if (details?.mobileNumber && stored !== phone) setPhone(stored);
  return phone;
}
