/*
 * Builds two icon sources: a copy glyph from a path of its own and a download glyph from the
 * Phosphor set.
 */
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as download } from '@/forms-charts/icons/phosphor/download-simple';

export const ic_copy_fill = createIcon(
  'M9 2H20Q22 2 22 4V15Q22 17 20 17H9Q7 17 7 15V4Q7 2 9 2ZM2 7H4V20H17V22H4Q2 22 2 20Z',
  { size: 20, color: 'B07' },
);

export const DownloadIcon = createIcon(download, phosphor);
