import type { Outcome } from '@backend/world/customer/onboarding/myInfo';

import { escapeHtml, page } from './html';

const choices: Record<Outcome, string> = {
  complete: 'Share all my details',
  partial: 'Share details without an address',
  birth: 'Refused: too young',
  identity: 'Refused: identity number in use',
  country: 'Refused: citizenship',
  timeOut: 'Let the session time out',
};

export const buttonStyle = `<style>
  a[role=button] { display: block; margin: .5rem 0; padding: .6rem; border: 1px solid; border-radius: .5rem; text-align: center; text-decoration: none; }
  a[role=button]:first-of-type { color: #fff; background: #2352D1; }
</style>`;

export const button = (text: string, address: string) =>
  `<a role="button" href="${escapeHtml(address)}">${text}</a>`;

/** Stands in for the government's own page. Without an outcome, `returnWith` is the way back of who declines. */
export const authorisationPage = (returnWith: (outcome?: Outcome) => string) =>
  page(
    'Share your details with Ovra',
    `${buttonStyle}<p>This page takes the place of Singpass. Choose what it answers.</p>
${Object.entries(choices)
  .map(([outcome, text]) => button(text, returnWith(outcome as Outcome)))
  .join('\n')}
${button('Cancel', returnWith())}`,
  );

/** In a frame the page tells the app where it is. A phone doesn't know this host as the app's, so it is told by a link. */
export const returnPage = (appLink: string) =>
  page(
    'Back to Ovra',
    `${buttonStyle}${button('Open Ovra', appLink)}
<script>if (parent === window) location.replace(document.querySelector('a').href);</script>`,
  );
