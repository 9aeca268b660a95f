export interface FileSystem {
  // Folders, as the beginning of an address.
  /** Other apps see what lies here. */
  readonly downloads: string;
  /** Copies that only the app sees and the phone clears away. */
  readonly documents: string;
  /** Android's permission to write where other apps can read; "granted" where nobody asks. */
  askToWrite(title: string, message: string): Promise<string>;
  write(address: string, content: Uint8Array<ArrayBuffer>): Promise<void>;
  /** Lets Android fetch a PDF into the downloads, which tells in a notification how far it is. */
  downloadPdf?(url: string, name: string, description: string): Promise<void>;
  /** Shows a document in the phone's own viewer. */
  open(address: string): Promise<void>;
  /** False where its owner has sent the picture elsewhere, or has thought better of it. */
  saveToPhotos(address: string): Promise<boolean>;
  /** Does nothing where there is no such file. */
  remove(address: string): void;
  move(from: string, to: string): Promise<void>;
  getSize(address: string): Promise<number>;
  /** Deletes the app's copies of everything that was opened, saved, photographed or chosen. */
  clear(): void;
}
