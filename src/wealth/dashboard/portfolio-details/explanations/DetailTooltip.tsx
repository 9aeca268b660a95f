import { use, useEffect, useEffectEvent } from 'react';

import { DetailTooltipContext } from './DetailTooltipContext';

/** Stands beside a figure: while it is mounted, `DetailsModal` explains the field it started with. */
export function DetailTooltip({ field }: { field: string }) {
  const { addField, removeField } = use(DetailTooltipContext);
  const register = useEffectEvent(() => {
    addField(field);
    return () => removeField(field);
  });
  useEffect(() => register(), []);
  return null;
}
