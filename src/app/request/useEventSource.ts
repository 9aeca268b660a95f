import { useEffect, useEffectEvent } from 'react';

import { bearer } from '@/constants/headers';
import { logger } from '@/services/debugLogger';
import { useNetworkStatus } from '@/services/network';
import { useAppState } from '@/services/useAppState';
import { useAppSelector } from '@/store/hooks';
import { getAccessToken } from '@/store/user/selectors';

import { createEventSource } from './stream';
import { getBaseApiUrls } from './urls/selectors';

const hasContent = (data: unknown, minimumKeyCount: number) =>
  typeof data === 'object' && data !== null
    ? Object.keys(data).length >= minimumKeyCount
    : Boolean(data);

/**
 * Keeps one stream open while the app is in front and online. A new token or address opens a new one. Give it a
 * stable `onMessage`: another one opens another stream.
 */
export function useEventSource(
  path: string,
  service: 'zentik' | 'tavrel',
  onMessage: (data: unknown) => void,
  enabled = true,
  minimumKeyCount = 2,
) {
  const isActive = useAppState() === 'active';
  const isConnected = useNetworkStatus();
  const token = useAppSelector(getAccessToken);
  const url = useAppSelector((state) => getBaseApiUrls(state)[service]) + path;
  const isOpen = enabled && isActive && isConnected;
  // A stream keeps the count that it was opened with.
  const getMinimumKeyCount = useEffectEvent(() => minimumKeyCount);

  useEffect(() => {
    if (!isOpen) return;
    const minimum = getMinimumKeyCount();
    logger.log(`opening event source ${url}`);
    const source = createEventSource(url, {
      headers: {
        accept: 'text/event-stream;charset=UTF-8',
        ...bearer(token),
        USER_ROLE: 'PUBLIC_DATA_READ',
      },
    });
    source.onopen = () => logger.log(`EventSource::onopen; url: ${path}`);
    source.onmessage = ({ data }) => {
      if (hasContent(data, minimum)) onMessage(data);
    };
    return () => {
      logger.log(`EventSource::onclose; ${path} `);
      source.close();
    };
  }, [isOpen, path, url, token, onMessage]);
}
