export interface PdfViewProps {
  uri: string;
  headers?: Record<string, string>;
  /** Takes a copy that is there already. */
  cache?: boolean;
  /** The document couldn't be had, or is none. */
  onError?: (error: unknown) => void;
}
