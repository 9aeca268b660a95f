import { use } from 'react';

import { IS_BUILD_FOR_STORE } from '@/constants/build';
import { DEFAULT_EXPERIMENT_VALUES, type ExperimentKey } from '@/constants/flags';
import { AB_TEST_VALUES } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';

import { RemoteConfigContext } from './RemoteConfigProvider';
import { useFeatureToggle } from './useFeatureToggle';

type Overrides = Partial<Record<ExperimentKey, string>>;

/** The customer's side in each of the experiments, to be compared with `EXPERIMENT_POSSIBLE_VALUES`. */
export function useGetExperimentFlags<Key extends ExperimentKey>(
  ...keys: Key[]
): Record<Key, string> {
  const remote = use(RemoteConfigContext);
  const { isEnabled } = useFeatureToggle();
  const chosen = IS_BUILD_FOR_STORE
    ? undefined
    : keyValueStorage.getJSON<Overrides>(AB_TEST_VALUES);
  const valueOf = (key: Key) =>
    chosen?.[key] || (isEnabled(key) && remote[key]) || DEFAULT_EXPERIMENT_VALUES[key];
  return Object.fromEntries(keys.map((key) => [key, valueOf(key)])) as Record<Key, string>;
}
