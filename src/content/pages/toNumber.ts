import type { ContentId } from '@/content/store/slice';

/** Links carry ids as texts, the engagement service wants numbers. */
export const toNumber = (id: ContentId | null | undefined) =>
  id ? Number.parseInt(String(id), 10) : id;
