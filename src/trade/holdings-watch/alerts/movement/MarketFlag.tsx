import { EXCHANGE_FLAGS } from '@/constants/trade';
import { roundFlags } from '@/forms-charts/icons/roundFlags';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';

const pictures: Partial<Record<string, string>> = EXCHANGE_FLAGS;

/** Nothing for a market without a flag. */
export function MarketFlag({ code, ...icon }: { code: string; size: number; testID: string }) {
  const flag = roundFlags[pictures[code] ?? ''];
  return flag ? <ZUIIcon source={flag} {...icon} /> : null;
}
