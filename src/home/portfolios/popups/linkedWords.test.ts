/*
 * Pins how a sentence is cut into plain stretches and addresses.
 */
import { splitAtEmails } from './linkedWords';

test('an address is found in a sentence and before its full stop', () => {
  // Each word gets a space after it, even the last, hence '. ' at the end.
  expect(splitAtEmails('Write to help@ovra.example today or ask a@b.example.')).toEqual([
    { text: 'Write to ', isEmail: false },
    { text: 'help@ovra.example', isEmail: true },
    { text: ' today or ask ', isEmail: false },
    { text: 'a@b.example', isEmail: true },
    { text: '. ', isEmail: false },
  ]);
});
