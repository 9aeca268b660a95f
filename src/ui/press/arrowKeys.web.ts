import type { KeyboardEvent } from 'react';

import { stepByArrow } from './stepByArrow';

/** Lets the arrow keys walk through controls of one role: spread it over the view that holds them. */
export function arrowKeys(role: string) {
  return {
    // Text fields keep their keys from going up.
    onKeyDownCapture(event: KeyboardEvent<HTMLElement>) {
      // In a group within a group, the outer one has moved on already.
      if (event.defaultPrevented) return;
      // In a text they move the cursor, but for those that lead out of a line.
      const isText = event.target instanceof HTMLInputElement;
      if (isText && event.key !== 'ArrowDown' && event.key !== 'ArrowUp') return;
      const controls = [...event.currentTarget.querySelectorAll<HTMLElement>(`[role=${role}]`)];
      const from = controls.findIndex((control) => control === document.activeElement);
      const next = controls[stepByArrow(event.key, from, controls.length)];
      if (!next) return;
      event.preventDefault();
      next.focus();
    },
  };
}
