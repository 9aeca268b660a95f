import { downloadNameOf, toSections } from './sections';

test('a year gathers its months, wherever they stand', () => {
  const sections = toSections({ 'March 2024': [], 'May 2023': [], 'January 2024': [] });
  expect(sections).toEqual([
    { title: '2024', index: 0, data: [{ 'March 2024': [] }, { 'January 2024': [] }] },
    { title: '2023', index: 1, data: [{ 'May 2023': [] }] },
  ]);
});

test('a confirmation is saved under its day', () => {
  expect(downloadNameOf({ date: '2024-03-05', url: '' })).toBe("05 Mar '24 Trade confirmation");
});
