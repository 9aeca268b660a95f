/*
 * Checks that the fixed locale ignores the store: with Hong Kong and Chinese as the customer's
 * choice, the sample still shows Singapore and English, and its attempt to switch country changes
 * nothing.
 */
import { screen } from '@testing-library/react-native';

import { COUNTRIES, LANGUAGES } from '@/constants/countries';
import { selectAppCountry } from '@/localisation/store/selectors';
import { updateUserLocalePreferences } from '@/localisation/store/slice';
import { makeStore } from '@/store/makeStore';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';

import { CopyText } from './CopyText';
import { Interpolate, useLocale } from './fixedLocale';

function Sample() {
  const { setAppLocale, appCountry } = useLocale();
  // Runs on each render. A setter that worked would put Australia into the store and fail the last
  // check.
  setAppLocale({ countryCode: COUNTRIES.AU });
  return (
    <>
      <CopyText value="123" />
      <Interpolate str="From {{place}}" values={{ place: appCountry }} />
    </>
  );
}

test('in Chinese too, the copy control speaks English, and nothing changes or fills the fixed locale', async () => {
  const store = makeStore();
  const chinese = { countryCode: COUNTRIES.HK, languageCode: LANGUAGES.CHINESE };
  store.dispatch(updateUserLocalePreferences(chinese));
  renderScreen(store, Sample);
  await settle();
  expect(screen.getByText('Copy')).toBeTruthy();
  // The braces stay as written, and the value follows as a text of its own.
  expect(screen.getByText('From {{place}}')).toBeTruthy();
  expect(screen.getByText('sg')).toBeTruthy();
  expect(selectAppCountry(store.getState())).toBe(COUNTRIES.HK);
});
