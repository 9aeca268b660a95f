export interface PdfViewProps {
  uri: string;
  headers?: Record<string, string>;
  /** The document couldn't be had, or is none. */
  onError?: (error: unknown) => void;
}
