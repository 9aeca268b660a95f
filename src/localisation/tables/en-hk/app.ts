import type { app as singapore } from '@/localisation/tables/en-sg/app';
import type { Changes } from '@/localisation/tables/texts';

export const app = {
  splash: { monetaryAuthority: 'Securities and Futures Commission of Hong Kong (SFC)' },
} satisfies Changes<typeof singapore>;
