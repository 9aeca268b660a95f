import { appButton } from './appButton';
import { escapeHtml, page } from './html';

const texts = {
  en: {
    title: 'A friend has invited you to Ovra',
    thanks: 'Your friend gets as much.',
    open: 'Open an account',
  },
  zh: { title: '朋友邀請你使用 Ovra', thanks: '你的朋友亦可獲同等獎賞。', open: '開立賬戶' },
};

interface Invitation {
  /** What the invitation brings, and on what condition. */
  promise: string;
  language: 'en' | 'zh';
  /** With the code in it: the app reads it there. */
  path: string;
  /** Where the app is opened in a browser. */
  app: string;
}

/** Where the link leads that customers send their friends. */
export function invitationPage({ promise, language, path, app }: Invitation): Response {
  const { title, thanks, open } = texts[language];
  const body = `<p>${escapeHtml(promise)} ${thanks}</p>${appButton(open, path, app)}`;
  return page(title, body, { language });
}
