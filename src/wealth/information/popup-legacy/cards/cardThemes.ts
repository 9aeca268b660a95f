import { spacing } from '@/ui/theme/appTheme';

/** Colours are references into the older palette. */
export const CARD_THEMES = {
  light: {
    label: 'N.15',
    subtitle: 'N.12',
    value: 'BT.6',
    description: 'N.14',
    detail: 'BT.6',
    icon: 'N.14',
    divider: 'BT.1',
    border: '#F0F3FE',
    objective: 'N.14',
    link: 'BT.6',
  },
  dark: {
    label: 'BT.2',
    subtitle: 'BT.5',
    value: 'N.1',
    description: 'BT.3',
    detail: 'N.4',
    icon: 'BT.8',
    divider: 'B.3',
    border: 'B.3',
    objective: 'BT.4',
    link: 'BT.2',
  },
};

export const cardStyles = {
  /** A card of rows that bring their own space. */
  list: { paddingHorizontal: spacing.m, paddingBottom: spacing.l },
  tallList: { minHeight: 340, paddingHorizontal: spacing.m, paddingBottom: spacing.l },
  /** A card of blocks. */
  stack: {
    gap: spacing.s,
    paddingHorizontal: spacing.m,
    paddingTop: spacing.s,
    paddingBottom: spacing.l,
  },
  /** Inside the frame, to the same margins as the others. */
  framed: { paddingHorizontal: spacing.xs, paddingBottom: spacing.s },
} as const;
