/*
 * Builds the page on which a customer approves or declines a mandate for their bank account, and a
 * page that tells the window around it of a failure. answerWith supplies the address behind each
 * of the two buttons.
 */
import type { Linking } from '@backend/world/funding/linking';
import { dateOf } from '@backend/world/market/hours';

import { escapeHtml, page } from './html';
import { button, buttonStyle } from './myInfo';

/** Stands in for the page of the customer's bank. */
export function mandatePage(
  { bank, holder, mandate }: Linking,
  answerWith: (isApproved: boolean) => string,
) {
  const { accountNumber, maxAmount, expiresOn } = mandate;
  // Only undefined means that there is no limit: 5000 reads SGD 5,000, and 0 would read SGD 0.
  const limit = maxAmount === undefined ? 'none' : `SGD ${maxAmount.toLocaleString('en')}`;
  return page(
    'Let Ovra collect from your account?',
    `${buttonStyle}<p>This page takes the place of the one at ${escapeHtml(bank.name)}.</p>
<ul>
  <li>Account: ${escapeHtml(holder)}, ending in ${accountNumber.slice(-4)}
  <li>Payment limit: ${limit}
  <li>Expiry: ${expiresOn === undefined ? 'none' : dateOf(expiresOn)}
</ul>
${button('Approve', answerWith(true))}
${button('Decline', answerWith(false))}`,
  );
}

/** A frame doesn't pass on the status of its page, so the page does. */
export function failedPage(status: number) {
  const { body, headers } = page(
    'This page isn’t available',
    `<script>if (parent !== window) parent.postMessage({ failedWith: ${status} }, '*');</script>`,
  );
  // The status of a finished Response can't be changed, so its body and headers move into a new
  // one.
  return new Response(body, { status, headers });
}
