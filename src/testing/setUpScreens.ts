// Runs before every test file that may draw.
import { cleanupAsync, configure } from '@testing-library/react-native/pure';

import './viewParts';

// With an empty cache, the first look at an area waits until all of it is transformed.
configure({ asyncUtilTimeout: 90_000 });

// The library lets a turn pass before it unmounts, in which timers and answers would draw outside `act`.
afterEach(cleanupAsync);
