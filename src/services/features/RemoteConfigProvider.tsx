import { createContext, type PropsWithChildren, useEffect, useState } from 'react';

import { DEFAULT_EXPERIMENT_VALUES, EXPERIMENT_KEYS, type ExperimentKey } from '@/constants/flags';
import { remoteConfig } from '@/platform/remoteConfig';
import { logger } from '@/services/debugLogger';
import { useAppDispatch } from '@/store/hooks';
import { setTradeBannerSegment } from '@/store/trade-user/slice';

type RemoteValues = Readonly<Partial<Record<ExperimentKey, string>>>;

export const RemoteConfigContext = createContext<RemoteValues>({});

/** Fetches the values of the experiments, once a run. Until they are there, and without them, the defaults hold. */
export function RemoteConfigProvider({ children }: PropsWithChildren) {
  const dispatch = useAppDispatch();
  const [values, setValues] = useState<RemoteValues>({});
  useEffect(() => {
    remoteConfig.setDefaults(DEFAULT_EXPERIMENT_VALUES);
    remoteConfig.fetchAndActivate().then(
      (isNew) => {
        if (!isNew) logger.log('Pending activation');
        const all: RemoteValues = remoteConfig.getAll();
        setValues(all);
        dispatch(setTradeBannerSegment(all[EXPERIMENT_KEYS.TRADE_BANNER_SEGMENT]));
      },
      () => {},
    );
  }, [dispatch]);
  return <RemoteConfigContext value={values}>{children}</RemoteConfigContext>;
}
