// Runs before every test file that may draw.
import { cleanupAsync, configure } from '@testing-library/react-native/pure';

import { toasts } from '@/ui/feedback/toastQueue';

import './viewParts';

// With an empty cache, the first look at an area waits until all of it is transformed.
configure({ asyncUtilTimeout: 90_000 });

// The status bar remembers the immediate of its last change, which may come from a test's fake timers. Node takes
// whatever it is told to clear out of its own queue, and then never empties that again.
const clear = clearImmediate;
const ours = setImmediate(() => {});
globalThis.clearImmediate = (immediate) => {
  if (immediate instanceof ours.constructor) clear(immediate);
};

afterEach(async () => {
  // The library lets a turn pass before it unmounts, in which timers and answers would draw outside `act`.
  await cleanupAsync();
  // Those of the next test would have to wait for these.
  toasts.clear();
});
