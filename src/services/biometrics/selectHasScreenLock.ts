import { LOGIN_METHOD } from '@/constants/auth';
import { getDeviceInfo } from '@/services/device/deviceInfoSlice';
import type { RootState } from '@/store/rootReducer';
import { getProfile } from '@/store/user/selectors';

/**
 * Whether the phone's own key logs the customer in. It does where the server knows the key and the customer wants to be
 * asked for it: a new address or number makes the server forget it.
 */
export const selectHasScreenLock = (state: RootState) =>
  Boolean(getDeviceInfo(state).credentialId) &&
  getProfile(state).loginMethod === LOGIN_METHOD.PREFERENCES;
