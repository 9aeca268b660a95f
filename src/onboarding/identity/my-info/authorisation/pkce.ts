import {
  CryptoDigestAlgorithm,
  CryptoEncoding,
  digestStringAsync,
  getRandomBytes,
} from 'expo-crypto';

import { MetaFlags } from '@/constants/flags';
import { captureException } from '@/services/crashReporting';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import type { AccountConfig } from '@/store/user/records';

// Proof that whoever brings an authorisation code is who asked for it (RFC 7636).

const KEY = 'code-verifier';

export async function generatePKCE() {
  const bytes = Array.from(getRandomBytes(32));
  const codeVerifier = bytes.map((byte) => byte.toString(16).padStart(2, '0')).join('');
  const hash = await digestStringAsync(CryptoDigestAlgorithm.SHA256, codeVerifier, {
    encoding: CryptoEncoding.BASE64,
  });
  const codeChallenge = hash.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
  return { codeVerifier, codeChallenge };
}

export const storeCodeVerifier = (verifier: string) => keyValueStorage.setString(KEY, verifier);
export const deleteCodeVerifier = () => keyValueStorage.delete(KEY);

export function getCodeVerifier({ features }: AccountConfig): string | undefined {
  if (!features?.[MetaFlags.MYINFO_V5]) return undefined;
  const verifier = keyValueStorage.getString(KEY);
  if (!verifier) captureException(new Error('code-verifier not found for MyInfo v5'));
  return verifier;
}
