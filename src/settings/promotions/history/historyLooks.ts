import type { ComponentProps } from 'react';

import type { AppText } from '@/ui/text/AppText';

export interface HistoryLook {
  codeVariant: ComponentProps<typeof AppText>['variant'];
  codeColor: string;
  /** Of the kind of reward and the date. */
  detailColor: string;
  dividerOpacity: number;
}

/** "dark" stands on the navy of managed portfolios, "at" on the brokerage's paper. */
export const historyLooks = {
  dark: { codeVariant: 'subtitle2', codeColor: 'N.1', detailColor: 'B.1', dividerOpacity: 0.25 },
  at: { codeVariant: 'body2', codeColor: 'N.15', detailColor: 'N.14', dividerOpacity: 1 },
} satisfies Record<string, HistoryLook>;
