import type { Picture, WordlessShape } from '@backend/pages/banner';

export type Web = (path: string) => string;

export const pictureUrl = (web: Web, [subject, tone]: Picture, shape: WordlessShape) =>
  web(`/pictures/${shape}/${subject}/${tone}`);
