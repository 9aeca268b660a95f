import { useState } from 'react';

import type { ContentId } from '@/content/store/slice';

interface Entry {
  id?: ContentId;
}

/** One video of a series. It is missing once the series has come anew without it. */
export function useVideo<Video extends Entry>(series: readonly Video[] | undefined, id: unknown) {
  const [before] = useState(series);
  const entry = series?.find((one) => String(one.id) === String(id));
  return { entry, isMissing: !entry && series !== undefined && series !== before };
}
