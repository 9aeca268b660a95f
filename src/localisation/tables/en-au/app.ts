import type { app as singapore } from '@/localisation/tables/en-sg/app';
import type { Changes } from '@/localisation/tables/texts';

export const app = {} satisfies Changes<typeof singapore>;
