import { Linking } from 'react-native';

import { COUNTRY_CONSTANTS } from '@/localisation/regions';
import { captureException } from '@/services/crashReporting';
import { getStore } from '@/store/access';

/** The support chat. Without a chat service of the deployment, a mail to the region's support takes its place. */
export const Zendesk = {
  startChat: () => {
    const { appCountry } = getStore().getState().appReducer;
    Linking.openURL(COUNTRY_CONSTANTS[appCountry].SUPPORT_EMAIL_LINK).catch((error: unknown) =>
      captureException(error),
    );
  },
};
