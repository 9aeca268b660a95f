import { pageInView } from './pageInView';

test.each([
  [-20, 1],
  [0, 1],
  [200, 2],
  [399.5, 3],
])('three pages, of which two fit the view, scrolled by %d: page %d', (scrollTop, page) => {
  expect(pageInView([0, 400, 800], { scrollTop, scrollHeight: 1200, clientHeight: 800 })).toBe(
    page,
  );
});
