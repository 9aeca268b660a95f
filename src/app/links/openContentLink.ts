import { navigation } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import type { AppThunk } from '@/store/types';
import { setDeeplinkUrl } from '@/store/ui/slice';

import { brNavigate } from './brNavigate';

/** Follows the link of a story or an insight: to a secure web page, or else to a place in the app. */
export const openContentLink =
  (url: string | undefined): AppThunk =>
  (dispatch) => {
    if (!url) return;
    if (url.startsWith('https://')) {
      navigation.navigate(Routes.OVRA_WEB_VIEW, { url });
      return;
    }
    brNavigate(url);
    dispatch(setDeeplinkUrl({ url, domain: '', isAuthPath: true }));
  };
