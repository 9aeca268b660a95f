import { useAppSelector } from '@/store/hooks';
import { selectUcitsData } from '@/store/trade-account/selectors';
import { UcitsTabContainer } from '@/trade/discover/ucits/UcitsTabContainer';

import { useEndTrace } from './useEndTrace';

/** The tab of the funds from Europe. */
export function UcitsScene() {
  useEndTrace(useAppSelector((state) => Boolean(selectUcitsData(state)?.length)));
  return <UcitsTabContainer />;
}
