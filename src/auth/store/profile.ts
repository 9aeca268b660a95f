import type { Profile } from '@/store/user/records';

import type { LoginResponse } from './requests';

/**
 * The profile of somebody whom the server has let in. Every road into the app stores this: the next start asks
 * whoever is marked as logged in for the password only. What the road itself needed is dropped.
 */
export function getSignedInProfile(
  { isLoggedOut: _, token: __, ...profile }: Profile,
  { access_token: accessToken, user }: LoginResponse,
): Profile {
  const { id: userId, email, firstName, lastName } = user;
  return { ...profile, accessToken, userId, email, firstName, lastName, isLoggedIn: true };
}
