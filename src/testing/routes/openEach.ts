import { act } from '@testing-library/react-native';

import { errorScreens } from '@/app/errors/screens';
import { OnboardingRoutes, type RouteName, Routes } from '@/constants/routes';
import { selectAppCountry } from '@/localisation/store/selectors';
import { getStore } from '@/store/access';
import { checkConsoleErrors } from '@/testing/consoleErrors';
import { findForeignWord } from '@/testing/foreignWords';
import { findGibberish, loadPictures, readPage } from '@/testing/page';
import { settle } from '@/testing/settle';
import type { Backend } from '@backend/index';

import { type Rows, withoutRow } from './rows';

/** In milliseconds: enough for what a screen draws a little later on purpose. */
const PATIENCE = 5000;

/** Their loaders rightly stay. */
const WAITING: readonly string[] = [
  // For what happens on somebody else's page
  OnboardingRoutes.SINGPASS,
  Routes.EGIRO_BANK_REDIRECTION,
  // For the cards that come into view, which nothing does here
  Routes.TAB_PORTFOLIOS,
];

/** Pictures, and a page of others */
const NAMELESS: readonly string[] = [Routes.STORY, Routes.MARKETING_BANNER];

const nameOf = (control?: { label?: string; text: string }) => control?.label ?? control?.text;

async function findFault(route: string) {
  const isWaiting = WAITING.includes(route);
  const end = Date.now() + PATIENCE;
  let page = readPage();
  while (
    (loadPictures(page) || (!isWaiting && (page.isBusy || page.isBlank))) &&
    Date.now() < end
  ) {
    await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    await settle();
    page = readPage();
  }
  if (!page.routes.includes(route)) return `leads to ${page.routes.at(-1)}`;
  if (page.failure && !(route in errorScreens)) return `fails: ${page.words.join(' | ')}`;
  if (page.isBusy && !isWaiting) return 'goes on loading';
  if (page.isBlank && !isWaiting) return 'is blank';
  if (!page.hasHeading && !isWaiting && !NAMELESS.includes(route))
    return 'has no heading, by which a screen reader announces it';
  // A button with that text may stand at the end of the page.
  if (page.controls.findIndex(({ label, text }) => label === 'Back' && text === '') > 0)
    return `has "${nameOf(page.controls[0])}" before the way back`;
  const unclear = page.controls.find((control, i, all) =>
    [all[i + 1], all[i + 2]].every(
      (next) => nameOf(next) === nameOf(control) && next?.group === control.group,
    ),
  );
  if (unclear) return `has three buttons called "${nameOf(unclear)}" in a row`;
  const gibberish = findGibberish(page.words);
  if (gibberish) return `shows "${gibberish}"`;
  const foreign = findForeignWord(page.words, selectAppCountry(getStore().getState()));
  return foreign && `names what there isn’t here: "${foreign}"`;
}

/** The pages that what has been loaded leads to. */
const linkedPages = () =>
  new Set(JSON.stringify(getStore().getState()).match(/http:[^"\\]+\/web\/pages\/[^"\\]+/g));

type Open = (route: RouteName, params?: object) => Promise<void>;

/** Opens one route after the other in the app, and says what is wrong with which. */
export async function openEach({ fetch, requests }: Backend, rows: Rows, open: Open) {
  const faults: Record<string, unknown> = { ...withoutRow };
  requests();
  for (const [route, given] of Object.entries(rows))
    try {
      const params = typeof given === 'function' ? given(getStore().getState()) : given;
      await open(route as RouteName, params);
      const fault = await findFault(route);
      const refused = requests().filter(({ status }) => status === 0 || status >= 400);
      if (fault || refused.length > 0) faults[route] = fault ?? refused;
      checkConsoleErrors();
    } catch (error) {
      faults[route] = error;
    }
  for (const address of linkedPages())
    if (!(await fetch(new Request(address))).ok) faults[address] = 'leads to nothing';
  expect(faults).toEqual({});
}
