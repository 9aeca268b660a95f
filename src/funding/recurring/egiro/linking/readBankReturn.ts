import { EGIRO_RETURN_PATH } from '@/constants/links';
import { originOf } from '@/utils/url';

/** Whoever isn't logged in to the web app arrives at its login page, which names the address that was meant. */
function targetOf(url: string) {
  try {
    return decodeURIComponent(url.split('redirectTo=')[1] ?? '') || url;
  } catch {
    return undefined;
  }
}

/** What the bank says by sending the customer to `url`; nothing while that isn't the way back to our web app. */
export function readBankReturn(url: string, webAppUrl: string): { mandateId?: string } | undefined {
  const ours = originOf(webAppUrl);
  const target = targetOf(url);
  if (!ours || originOf(url) !== ours || !target?.includes(EGIRO_RETURN_PATH)) return undefined;
  if ((originOf(target) ?? ours) !== ours) return undefined;
  const pairs = (target.split('?')[1] ?? '').split('&').map((pair) => pair.split('='));
  return { mandateId: pairs.find(([name]) => name === 'boTransactionRefNo')?.[1] };
}
