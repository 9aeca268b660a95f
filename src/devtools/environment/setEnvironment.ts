/*
 * Stores the settings of the environment dialog in one thunk: on iOS it first empties the
 * customer's data, then it writes the environments, the flags and the skip setting, and at last it
 * closes the dialog.
 */
import { Platform } from 'react-native';

import { type Environments, PROD_URLS } from '@/app/request/urls/environments';
import { uatUpdate, updateEnvFlags, updateSkipNonprod } from '@/app/request/urls/slice';
import { resetDeviceInfo } from '@/services/device/deviceInfoSlice';
import { updatePortfolios } from '@/store/portfolio/slice';
import type { AppThunk } from '@/store/types';
import { setAccountInfoNew, updateUserDetails } from '@/store/user/slice';

export const ENVIRONMENTS = { PROD: 'Prod', UAT: 'UAT' } as const;
export type EnvironmentChoice = (typeof ENVIRONMENTS)[keyof typeof ENVIRONMENTS];

export interface EnvironmentSettings {
  choice: EnvironmentChoice;
  /** By region; they count for "UAT". */
  uats: Environments;
  flags: Record<string, unknown>;
  skipNonProd: boolean;
}

/** Requests go to the new environment from the next one on. On Android the customer's session goes along. */
export const setEnvironment =
  ({ choice, uats, flags, skipNonProd }: EnvironmentSettings, onClose: () => void): AppThunk =>
  (dispatch) => {
    // Cleared before the environments change, so the store never holds the new backend together
    // with the old customer's details.
    if (Platform.OS === 'ios') {
      dispatch(updateUserDetails({}));
      dispatch(updatePortfolios({ portfolioDetails: null, groupedPortfolios: null }));
      dispatch(setAccountInfoNew(''));
      dispatch(resetDeviceInfo());
    }
    // For production the regions' own settings are ignored and the fixed `PROD_URLS` stored in
    // their place.
    dispatch(uatUpdate(choice === ENVIRONMENTS.PROD ? PROD_URLS : uats));
    dispatch(updateEnvFlags({ flags }));
    dispatch(updateSkipNonprod(skipNonProd));
    // Comes last, when all settings are in the store.
    onClose();
  };
