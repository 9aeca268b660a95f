import { useEffect, useState } from 'react';

import { logOverviewLoad } from '@/wealth/create/confirm/confirmationEvents';
import { useOverviewType } from '@/wealth/create/confirm/guaranteed/useOverviewType';
import type { OverviewParams } from '@/wealth/create/confirm/params';

/** Logs, once, that an overview page of a guaranteed portfolio is shown. */
export function useOverviewLoad(params?: OverviewParams) {
  const [type] = useState(useOverviewType(params));
  useEffect(() => logOverviewLoad(type), [type]);
}
