import { AxiosError, type AxiosResponse } from 'axios';

import { IDEMPOTENCY_HEADER } from '@/constants/headers';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import type { Failure } from './apiAction';
import { type Callbacks, once } from './sendOnce';

const failWith = (status: number) => {
  const response = { status, data: {} } as AxiosResponse;
  return new AxiosError('', undefined, undefined, undefined, response) as Failure;
};
const answers = {
  done: ({ onSuccess }: Callbacks<object>) => onSuccess?.({}),
  lost: ({ onFailure }: Callbacks<object>) => onFailure?.(new AxiosError('') as Failure),
  'turned away': ({ onFailure }: Callbacks<object>) => onFailure?.(failWith(429)),
  undone: ({ onFailure }: Callbacks<object>) => onFailure?.(failWith(410)),
  none: () => {},
  'answered in another tab': () => keyValueStorage.delete(STORAGE_KEYS.UNANSWERED_CHANGES),
};
type Step = readonly [names: readonly string[], outcome: keyof typeof answers, keys: string];

// Orders by their names, what becomes of each, and the keys that it goes out under: none if it is a second tap.
test.each<[string, ...Step[]]>([
  [
    'has one of its names',
    [['typed 250', '250'], 'lost', 'A'],
    [['proposed', '250'], 'lost', 'A'],
    [['proposed', '260'], 'done', 'A'],
    [['typed 250', '250'], 'done', 'B'],
  ],
  [
    'has the first of its names, before others',
    [['typed 250', '250'], 'lost', 'A'],
    [['proposed', '240'], 'lost', 'B'],
    [['proposed', '250'], 'done', 'B'],
    [['typed 250', '250'], 'done', 'A'],
  ],
  [
    'has a name that another one has had since',
    [['proposed', '240'], 'lost', 'A'],
    [['250'], 'lost', 'B'],
    [['proposed', '250'], 'done', 'A'],
    [['250'], 'done', 'B'],
  ],
  [
    'may have been done, before one that was turned away',
    [['proposed', '240'], 'turned away', 'A'],
    [['typed 250', '250'], 'lost', 'B'],
    [['proposed', '250'], 'done', 'B'],
  ],
  [
    'may have been done since it had that name',
    [['typed 270', '270'], 'turned away', 'A'],
    [['proposed', '240'], 'turned away', 'B'],
    [['proposed', '250'], 'lost', 'B'],
    [['270', '240'], 'done', 'B'],
  ],
  [
    'is on its way, also at another price',
    [['typed 250', '250'], 'lost', 'A'],
    [['proposed', '240'], 'none', 'B'],
    [['proposed', '250'], 'none', ''],
  ],
  [
    'is on its way, although another tab knows more',
    [['typed 250', '250'], 'answered in another tab', 'A'],
    [['typed 250', '250'], 'none', ''],
  ],
  [
    'wasn’t undone',
    [['typed 250', '250'], 'lost', 'A'],
    [['proposed', '240'], 'lost', 'B'],
    [['proposed', '250'], 'undone', 'BAC'],
  ],
])('the same is what %s', async (title, ...steps) => {
  const { store } = await signIn(createBackend(), 'mei');
  const known: unknown[] = [];
  for (const [names, outcome, expected] of steps) {
    let sent = '';
    const send = (header: Record<string, string>, callbacks: Callbacks<object>) => {
      const key = header[IDEMPOTENCY_HEADER];
      const isNew = !known.includes(key);
      if (isNew) known.push(key);
      sent += 'ABC'[known.indexOf(key)];
      answers[isNew && outcome === 'undone' ? 'done' : outcome](callbacks);
    };
    const asked = names.map((name) => [title, name] as const);
    store.dispatch(once<object>(asked, {}, send));
    expect([names, sent]).toEqual([names, expected]);
  }
});
