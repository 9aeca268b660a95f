import { getUrl } from '@/app/request/urls/getUrl';
import { COUNTRIES, LANGUAGES } from '@/constants/countries';
import * as links from '@/constants/links';
import { URLS_KEYS } from '@/constants/urlKeys';
import * as assessment from '@/onboarding/assessment/links';
import { createBackend } from '@backend/index';

/** Addresses that aren't opened by themselves: something has to follow, or be sent. */
const UNFINISHED = /\/web\/(logos|dashboard|my-info\/authorise|api\/ota\/save-main)$/;

const linksOf = (value: unknown) =>
  (JSON.stringify(value).match(/http:[^"]+/g) ?? []).filter(
    (url) => url.startsWith(links.APP_BASE_URL) && !UNFINISHED.test(url),
  );

test('no link of the app leads to nothing, nor one of the pages that it leads to', async () => {
  const { fetch } = createBackend();
  const regional = Object.values(COUNTRIES).flatMap((country) =>
    Object.values(LANGUAGES).flatMap((language) =>
      Object.values(URLS_KEYS).map((urlKey) =>
        getUrl({ urlKey, country, language, environment: 'local' }),
      ),
    ),
  );
  const addresses = new Set(linksOf([links, assessment, regional]));
  expect(addresses.size).toBeGreaterThan(100);
  const dead: string[] = [];
  // What is added on the way is visited too.
  for (const address of addresses) {
    const answer = await fetch(new Request(address));
    if (!answer.ok) dead.push(address);
    if (!answer.headers.get('content-type')?.startsWith('text/html')) continue;
    for (const [, href = ''] of (await answer.text()).matchAll(/href="([^"]+)"/g))
      for (const next of linksOf(new URL(href.replaceAll('&amp;', '&'), address)))
        addresses.add(next);
  }
  expect(dead).toEqual([]);
});
