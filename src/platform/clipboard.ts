import { setStringAsync } from 'expo-clipboard';

/** False where the phone or the browser refuses. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
