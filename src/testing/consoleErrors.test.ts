// oxlint-disable no-console -- What is printed is the subject here.
import { checkConsoleErrors, expectConsoleError } from './consoleErrors';

test('an error that nobody announced fails the test, also beside an announced one', () => {
  expectConsoleError('announced');
  console.error('announced');
  console.error('Two children have the key "%s"', 'a');
  expect(checkConsoleErrors).toThrow('Two children have the key "a"');
});

test('an announced error must come, and is allowed in that test only', () => {
  expectConsoleError(/^broken/);
  expect(checkConsoleErrors).toThrow('No console.error matched /^broken/.');
  console.error('broken');
  expect(checkConsoleErrors).toThrow('broken');
});
