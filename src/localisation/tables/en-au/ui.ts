import type { ui as singapore } from '@/localisation/tables/en-sg/ui';
import type { Changes } from '@/localisation/tables/texts';

export const ui = {} satisfies Changes<typeof singapore>;
