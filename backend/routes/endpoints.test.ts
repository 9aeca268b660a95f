import { ApiUrls } from '@/constants/endpoints';
import { routes } from '@backend/http/service';

import '.';

/** Placeholders have other names here and there, and pages a query of their own. */
const shapeOf = (path: string) =>
  path
    .replace(/\?.*$/, '')
    .replace(/{{\w+}}|:\w+/g, '*')
    .replace(/^\/|\/$/g, '');

test('every endpoint that the app calls has an answer', () => {
  const answered = new Set(
    routes
      .flatMap(({ path, keys }) => [path, ...keys.map((key) => ApiUrls[key])])
      .map((path) => shapeOf(path)),
  );
  const silent = Object.entries(ApiUrls).filter(([, path]) => !answered.has(shapeOf(path)));
  expect(silent).toEqual([]);
});
