import { useAppSelector } from '@/store/hooks';

import { selectPrePostTicksEnabled } from './store/selectors';

export const usePrePostTicksEnabled = (exchange: string) =>
  useAppSelector((state) => selectPrePostTicksEnabled(state, exchange));
