import { keepSame } from './keepSame';

const held = { sum: 5, list: [{ id: 1 }, { id: 2 }], none: null };

test('an answer that says nothing new is the one from before', () => {
  expect(keepSame(held, structuredClone(held))).toBe(held);
  expect(keepSame(held, { ...structuredClone(held), sum: 6 }).list).toBe(held.list);
});

test.each([
  [{ ...held, sum: 6 }],
  [{ sum: 5, list: held.list }],
  [{ ...held, list: [{ id: 1 }] }],
  [{ ...held, list: [{ id: 2 }, { id: 1 }] }],
  [{ ...held, list: {} }],
  [{ ...held, none: [] }],
  [{ ...held, none: undefined }],
  [{ sum: 5, list: held.list, other: undefined }],
])('what has changed is taken over: %j', (next) => {
  expect(keepSame<unknown>(held, next)).toStrictEqual(next);
});
