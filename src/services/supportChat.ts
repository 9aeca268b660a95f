import { APP_BASE_URL } from '@/constants/links';
import { LocalizedStrings } from '@/localisation/strings';
import { openSupportChat } from '@/platform/supportChat';

import { captureException } from './crashReporting';

/** The page of the deployment's chat service; without one, the site's own. */
const CHAT_URL = process.env.EXPO_PUBLIC_SUPPORT_CHAT_URL ?? `${APP_BASE_URL}/pages/support-chat`;

/** The chat with customer support. */
export const Zendesk = {
  startChat: () => {
    const { country, language, general } = LocalizedStrings;
    const url = `${CHAT_URL}?country=${country}&language=${language}`;
    openSupportChat(url, general.close_cta).catch((error: unknown) => captureException(error));
  },
};
