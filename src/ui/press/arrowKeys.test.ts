/*
 * Runs the web key handler without a browser, on plain objects that play the document, the
 * controls and the key event.
 */
import type { KeyboardEvent } from 'react';

import { arrowKeys } from './arrowKeys.web';

test('a group within a group moves the focus by one', () => {
  const page = { activeElement: undefined as unknown };
  const controls = ['first', 'second', 'third'].map((name) => ({
    name,
    focus() {
      page.activeElement = this;
    },
  }));
  Object.assign(globalThis, { document: page, HTMLInputElement: class {} });
  controls[0]?.focus();

  const event = {
    key: 'ArrowDown',
    currentTarget: { querySelectorAll: () => controls },
    defaultPrevented: false,
    preventDefault: () => {
      event.defaultPrevented = true;
    },
  };
  // On its way down it passes both.
  for (const group of [arrowKeys('radio'), arrowKeys('radio')])
    group.onKeyDownCapture(event as unknown as KeyboardEvent<HTMLElement>);
  // Both handlers see the same three controls, so without the check of `defaultPrevented` the
  // second would go on to 'third'.
  expect(page.activeElement).toMatchObject({ name: 'second' });
});
