import { googleSignIn } from '@/platform/googleSignIn';
import type { GoogleFailure, GoogleSignIn } from '@/platform/googleSignIn.types';

import { GoogleSigninClass } from './GoogleSigninClass';

const account = {
  idToken: 'token',
  user: { givenName: 'Mei', familyName: 'Lim', email: 'mei@a.sg' },
};

jest.mock('@/platform/googleSignIn', () => ({ googleSignIn: {} }));

/** What the phone's service was asked, in order; it refuses with the given kind of failure. */
function usePhone({
  isSignedIn = false,
  refuses = {},
}: {
  isSignedIn?: boolean;
  refuses?: Partial<Record<keyof GoogleSignIn, GoogleFailure | 'other'>>;
} = {}) {
  const asked: string[] = [];
  const answer =
    <Result,>(name: keyof GoogleSignIn, result: Result) =>
    () => {
      asked.push(name);
      const kind = refuses[name];
      return kind ? Promise.reject(new Error(kind)) : Promise.resolve(result);
    };
  Object.assign(googleSignIn, {
    isSignedIn: () => isSignedIn,
    hasPlayServices: answer('hasPlayServices', true),
    signIn: answer('signIn', account),
    signInSilently: answer('signInSilently', account),
    signOut: answer('signOut', undefined),
    kindOf: (error: Error) => (error.message === 'other' ? undefined : error.message),
    noPlayServicesCode: 'PLAY_SERVICES',
  });
  return asked;
}

const signIn = async (how: 'signInUser' | 'silentlySignInUser' = 'signInUser') => {
  const onSuccess = jest.fn();
  const onFailure = jest.fn();
  await GoogleSigninClass[how](onSuccess, onFailure);
  return [onSuccess.mock.calls.length, onFailure.mock.calls.length];
};

test('every sign-in begins signed out, so that the account can be chosen', async () => {
  const asked = usePhone({ isSignedIn: true });
  expect(await signIn()).toEqual([1, 0]);
  expect(asked).toEqual(['signOut', 'hasPlayServices', 'signIn']);
});

test('without an earlier account the silent sign-in asks for one', async () => {
  const asked = usePhone({ refuses: { signInSilently: 'sign-in required' } });
  expect(await signIn('silentlySignInUser')).toEqual([1, 0]);
  expect(asked).toEqual(['signInSilently', 'hasPlayServices', 'signIn']);
});

test.each([
  ['a closed account picker', { signIn: 'cancelled' }, 0],
  ['a second press', { signIn: 'in progress' }, 0],
  ['missing Play services', { hasPlayServices: 'other' }, 1],
  ['any other failure', { signIn: 'other' }, 1],
] as const)('%s calls onFailure %#', async (_name, refuses, failures) => {
  usePhone({ refuses });
  expect(await signIn()).toEqual([0, failures]);
});

test('a failed sign-out stops the sign-in', async () => {
  const asked = usePhone({ isSignedIn: true, refuses: { signOut: 'other' } });
  expect(await signIn()).toEqual([0, 1]);
  expect(asked).toEqual(['signOut']);
});
