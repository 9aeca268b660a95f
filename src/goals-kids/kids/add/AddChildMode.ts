import type { ValueOf } from '@/constants/valueOf';

export const AddChildMode = {
  EDIT_CHILD: 'edit_child',
  MANAGE_FAMILY: 'manage_family',
  /** On the way to a child's portfolio. */
  DEFAULT: 'default',
} as const;
export type AddChildMode = ValueOf<typeof AddChildMode>;
