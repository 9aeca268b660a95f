/** Texts that a browser forgets with the tab, as it does the token. */
export interface TabStorage {
  getString(key: string): string | undefined;
  set(key: string, value: string): void;
  remove(key: string): void;
}
