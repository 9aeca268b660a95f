import { secrets } from '@/platform/secrets';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { TAB_STATE_KEY } from '@/services/storage/personalKeys';

import type { RootState, SliceKey } from './rootReducer';
import type { Profile } from './user/records';

// A browser stores in the clear. So the whole state lies in the tab, beside the token, and a second copy that
// outlives the tab has only what is named here.

const LASTING_SLICES = [
  '_persist',
  'appReducer',
  'initReducer',
  'urlReducer',
  'clientInfoReducer',
  'deviceInfoReducer',
] satisfies (SliceKey | '_persist')[];

const LASTING_FIELDS = {
  atUserReducer: ['tradeBannerSegment', 'recentSearcheStocks'],
  standingInstruction: ['recurringTransferViewed'],
} satisfies { [Key in SliceKey]?: (keyof RootState[Key])[] };

/** What the login needs to greet somebody who comes back. */
const GREETING = [
  'userId',
  'email',
  'firstName',
  'isLoggedIn',
  'isLoggedOut',
  'loginMethod',
  'signupMethod',
  'isSocialSignin',
  'isGoogleSignin',
] satisfies (keyof Profile)[];

/** As the state is stored: each slice is a text inside the text. */
type Copy = Partial<Record<string, string>>;

const parse = <T extends object>(text = '{}') => JSON.parse(text) as Partial<T>;
const only = (record: object, keys: string[]) =>
  Object.fromEntries(Object.entries(record).filter(([key]) => keys.includes(key)));
const profileOf = (copy: Copy) => parse<RootState['userReducer']>(copy.userReducer).profile ?? {};

function lastingPartOf(copy: Copy): Copy {
  const lasting: Copy = only(copy, LASTING_SLICES);
  for (const [key, fields] of Object.entries(LASTING_FIELDS))
    lasting[key] = JSON.stringify(only(parse(copy[key]), fields));
  lasting.userReducer = JSON.stringify({ profile: only(profileOf(copy), GREETING) });
  return lasting;
}

export const browserCopies = {
  setString(key: string, text: string) {
    // Writing takes a browser far longer than reading.
    if (text !== keyValueStorage.getString(TAB_STATE_KEY))
      keyValueStorage.setString(TAB_STATE_KEY, text);
    const lasting = JSON.stringify(lastingPartOf(parse<Copy>(text)));
    if (lasting !== keyValueStorage.getString(key)) keyValueStorage.setString(key, lasting);
  },
  getString(key: string) {
    const lasting = keyValueStorage.getJSON<Copy>(key);
    if (!lasting) return undefined;
    const tab = keyValueStorage.getJSON<Copy>(TAB_STATE_KEY);
    // In another tab the customer may have logged out since, and somebody else in.
    if (tab && isSameCustomer(tab, lasting))
      return JSON.stringify({ ...tab, ...only(lasting, LASTING_SLICES) });
    secrets.set('accessToken', '');
    return JSON.stringify(lasting);
  },
  delete(key: string) {
    keyValueStorage.delete(TAB_STATE_KEY);
    keyValueStorage.delete(key);
  },
};

function isSameCustomer(one: Copy, other: Copy) {
  try {
    return profileOf(one).userId === profileOf(other).userId;
  } catch {
    return false;
  }
}
