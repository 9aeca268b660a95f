import { randomUUID } from 'expo-crypto';

import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { MY_INFO_CLIENT_ID, MY_INFO_PURPOSE_ID } from '@/constants/build';
import { MetaFlags } from '@/constants/flags';
import { URLS_KEYS } from '@/constants/urlKeys';
import type { AppThunk } from '@/store/types';
import { getMyInfoExtraData } from '@/store/user/onboardingSelectors';
import { getFeatures } from '@/store/user/selectors';

import { generatePKCE, storeCodeVerifier } from './pkce';

const IDENTITY_ITEMS = [
  'uinfin',
  'name',
  'aliasname',
  'sex',
  'dob',
  'nationality',
  'residentialstatus',
  'passexpirydate',
  'regadd',
];
const INCOME_ITEMS = ['cpfbalances', 'cpfcontributions'];

export interface Authorisation {
  url: string;
  returnAddress: string;
  /** Comes back with the code, and tells our return link from anybody else's. */
  state: string;
}

async function queryOfV5(items: string[]) {
  const { codeVerifier, codeChallenge } = await generatePKCE();
  storeCodeVerifier(codeVerifier);
  return {
    scope: items.join(' '),
    purpose_id: MY_INFO_PURPOSE_ID,
    response_type: 'code',
    code_challenge: codeChallenge,
    code_challenge_method: 'S256',
  };
}

/** The address at which the customer lets the government give us their details. */
export const prepareAuthorisation = (): AppThunk<Promise<Authorisation>> => async (_, getState) => {
  const app = getState();
  const isV5 = getFeatures(app)?.[MetaFlags.MYINFO_V5];
  const page = getURLsBasedOnCountryAndLanguage(
    app,
    isV5 ? URLS_KEYS.MY_INFO_V5 : URLS_KEYS.MY_INFO,
  );
  const returnAddress = getURLsBasedOnCountryAndLanguage(app, URLS_KEYS.MY_INFO_REDIRECT) ?? '';
  const items = getMyInfoExtraData(app) ? [...IDENTITY_ITEMS, ...INCOME_ITEMS] : IDENTITY_ITEMS;
  const state = randomUUID();
  const query = new URLSearchParams({
    client_id: MY_INFO_CLIENT_ID,
    redirect_uri: returnAddress,
    state,
    ...(isV5
      ? await queryOfV5(items)
      : { attributes: items.join(','), purpose: 'Opening an investment account' }),
  });
  return { url: `${page}?${query.toString()}`, returnAddress, state };
};
