import type { Ref } from 'react';

export interface PdfViewHandle {
  /** Does nothing before the document has loaded. */
  goToLastPage: () => void;
}

export interface PdfViewProps {
  ref?: Ref<PdfViewHandle>;
  uri: string;
  headers?: Record<string, string>;
  /** Takes a copy that is there already. */
  cache?: boolean;
  onLoad?: (pageCount: number) => void;
  /** The page in view, counted from 1. */
  onPageChange?: (page: number, pageCount: number) => void;
  /** The document couldn't be had, or is none. */
  onError?: (error: unknown) => void;
}
