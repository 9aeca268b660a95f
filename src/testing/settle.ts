import { act } from '@testing-library/react-native';

// Taken before a test can put fake timers in its place.
const nextTurn = setImmediate;

/** Enough for an answer that leads to another request, and that one's to a third. */
const TURNS = 5;

/** Lets what is under way arrive and be drawn: answers of the backend, lazy screens. Timers aren't waited for. */
export async function settle() {
  for (let turn = 0; turn < TURNS; turn++)
    await act(() => new Promise<void>((resolve) => nextTurn(resolve)));
}
