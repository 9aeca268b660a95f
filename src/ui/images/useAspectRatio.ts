import { useEffect, useState } from 'react';
import { Image } from 'react-native';

import { useSource } from './AppImage';

/** Width by height of a picture whose size the server decides. Until it is known, the given one. */
export function useAspectRatio(picture: { uri?: string }, defaultRatio = 1): number {
  const [ratio, setRatio] = useState(defaultRatio);
  const source = useSource(picture);
  const { uri, headers } = source as { uri?: string; headers?: Record<string, string> };
  const headerText = headers && JSON.stringify(headers);

  useEffect(() => {
    if (!uri) return;
    let isCurrent = true;
    const take = (width: number, height: number) => {
      if (isCurrent && width > 0 && height > 0) setRatio(width / height);
    };
    // One that can't be read keeps the ratio that it has.
    const giveUp = () => {};
    if (headerText)
      Image.getSizeWithHeaders(uri, JSON.parse(headerText) as typeof headers & {}, take, giveUp);
    else Image.getSize(uri, take, giveUp);
    return () => {
      isCurrent = false;
    };
  }, [uri, headerText]);

  return ratio;
}
