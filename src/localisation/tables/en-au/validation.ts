import type { validation as singapore } from '@/localisation/tables/en-sg/validation';
import type { Changes } from '@/localisation/tables/texts';

export const validation = {} satisfies Changes<typeof singapore>;
