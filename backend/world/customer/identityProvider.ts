import { API_STATUS } from '@/constants/apiStatus';
import type { World } from '@backend/world';
import { Refusal } from '@backend/world/core/refusal';

import { sign } from './tokens';

/** Stands in for Google and Apple: it vouches for whoever somebody says they are. */
type Provider = 'google' | 'apple';

interface Identity {
  email: string;
  givenName: string;
  familyName: string;
}

export function makeIdToken(world: World, provider: Provider, identity: Identity): string {
  const content = Buffer.from(JSON.stringify(identity)).toString('base64url');
  return `${content}.${sign(world, `${provider}.${content}`)}`;
}

export function identityOf(world: World, provider: Provider, idToken: string): Identity {
  const [content = '', proof] = idToken.split('.');
  if (proof === sign(world, `${provider}.${content}`))
    return JSON.parse(Buffer.from(content, 'base64url').toString()) as Identity;
  throw new Refusal(API_STATUS.INVALID_CREDENTIALS, 'We could not confirm who you are.');
}

/** The one that a request names in its query, if any. */
export const providerOf = (google?: string, apple?: string): Provider | undefined =>
  google === 'true' ? 'google' : apple === 'true' ? 'apple' : undefined;
