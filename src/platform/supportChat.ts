import { openPage } from './pageBrowser';
import type { OpenSupportChat } from './supportChat.types';

/** The phone's browser sheet has a control to close it. */
export const openSupportChat: OpenSupportChat = (url) => openPage(url);
