import type { ValueOf } from '@/constants/valueOf';
import type { LegacyLookProps } from '@/ui/press/legacyButtons';

/** Whether a page's button leads to a place in the app, or out of it. */
export const StoryCtaTypeEnum = {
  REDIRECTION: 'REDIRECTION',
  EXTERNAL_LINK: 'EXTERNAL_LINK',
} as const;
export type StoryCtaTypeEnum = ValueOf<typeof StoryCtaTypeEnum>;

export const CTA_COLORS = { WHITE: 'WHITE', BLUE: 'BLUE' } as const;
export type CtaColor = ValueOf<typeof CTA_COLORS>;

export const BUTTON_THEME: Record<CtaColor, LegacyLookProps> = {
  [CTA_COLORS.BLUE]: { propTextColor: 'N.1', theme: 'light', type: 'at-primary' },
  [CTA_COLORS.WHITE]: {
    propTextColor: 'BT.6',
    theme: 'light',
    type: 'at-primary',
    fillType: 'outlined',
  },
};
