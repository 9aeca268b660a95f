import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { UAT_TOKEN } from '@/constants/build';
import { COUNTRIES, type Country } from '@/constants/countries';
import { setTags } from '@/services/crashReporting';

import { DEFAULT_UATS, type Environments } from './environments';

/** How often each test account was used, by e-mail address. */
type Accounts = Record<string, number>;

/** Store builds hold none of them: the condition stands beside the settings, so that the bundler leaves them out. */
const listed =
  process.env.EXPO_PUBLIC_STORE_BUILD === 'true'
    ? undefined
    : {
        [COUNTRIES.SG]: process.env.EXPO_PUBLIC_SG_UAT_ACCOUNTS,
        [COUNTRIES.HK]: process.env.EXPO_PUBLIC_HK_UAT_ACCOUNTS,
        [COUNTRIES.AU]: process.env.EXPO_PUBLIC_AU_UAT_ACCOUNTS,
      };

/** "a@b.sg,c@d.sg", as the build settings hold them. */
const accountsOf = (list: string | undefined): Accounts =>
  Object.fromEntries((list?.split(',') ?? []).filter(Boolean).map((email) => [email, 0]));

const ID = 'urlReducer';
const initialState = {
  uats: DEFAULT_UATS,
  uatAccounts: {
    [COUNTRIES.SG]: accountsOf(listed?.sg),
    [COUNTRIES.HK]: accountsOf(listed?.hk),
    [COUNTRIES.AU]: accountsOf(listed?.au),
  } as Record<Country, Accounts>,
  flags: {} as Record<string, unknown>,
  uatToken: UAT_TOKEN,
  skipNonProd: false,
};

const slice = createSlice({
  name: ID,
  initialState,
  reducers: {
    /** Regions that the payload doesn't name keep their environment. */
    uatUpdate: {
      prepare: (payload: Partial<Environments>) => {
        setTags({ uat: payload[COUNTRIES.SG]?.API });
        return { payload };
      },
      reducer: (state, { payload }: PayloadAction<Partial<Environments>>) => {
        Object.assign(state.uats, payload);
      },
    },
    updateUatAccountCount: (
      { uatAccounts },
      { payload: { email, country } }: PayloadAction<{ email: string; country: Country }>,
    ) => {
      const accounts = uatAccounts[country];
      accounts[email] = (accounts[email] ?? 0) + 1;
    },
    updateEnvFlags: (state, { payload }: PayloadAction<{ flags: Record<string, unknown> }>) => {
      Object.assign(state.flags, payload.flags);
    },
    updateUatToken: (state, { payload }: PayloadAction<string>) => {
      state.uatToken = payload;
    },
    updateSkipNonprod: (state, { payload }: PayloadAction<boolean>) => {
      state.skipNonProd = payload;
    },
  },
});

export const {
  uatUpdate,
  updateUatAccountCount,
  updateEnvFlags,
  updateUatToken,
  updateSkipNonprod,
} = slice.actions;
export const urlReducer = slice.reducer;
