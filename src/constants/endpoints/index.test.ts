// A test may look at the folder.
// oxlint-disable-next-line no-restricted-imports
import { readdirSync } from 'node:fs';

import { ApiUrls } from '.';

test('every key has one owner, and every owner is in the list', () => {
  const owners = readdirSync(__dirname).filter((name) => !name.startsWith('index'));
  const keys = owners.flatMap((name) =>
    Object.values(require(`./${name}`) as Record<string, object>).flatMap(Object.keys),
  );
  expect(keys.toSorted()).toEqual(Object.keys(ApiUrls).toSorted());
});
