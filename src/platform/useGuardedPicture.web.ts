import { useEffect, useEffectEvent, useState } from 'react';
import type { ImageURISource } from 'react-native';

/** A browser's image can't send headers: such a picture is fetched first. */
export function useGuardedPicture(source: ImageURISource | undefined, onError: () => void) {
  const [fetched, setFetched] = useState<{ from: string; uri: string }>();
  const from = source?.headers && source.uri;
  const request = useEffectEvent((address: string, signal: AbortSignal) =>
    fetch(address, { headers: source?.headers, signal }),
  );
  const fail = useEffectEvent(onError);

  useEffect(() => {
    if (!from) return;
    const abort = new AbortController();
    let uri = '';
    request(from, abort.signal)
      .then((answer) => (answer.ok ? answer.blob() : Promise.reject(new Error(answer.statusText))))
      .then((picture) => {
        uri = URL.createObjectURL(picture);
        setFetched({ from, uri });
      })
      .catch(() => abort.signal.aborted || fail());
    return () => {
      abort.abort();
      URL.revokeObjectURL(uri);
    };
  }, [from]);

  if (!from) return source;
  return fetched?.from === from ? { uri: fetched.uri } : undefined;
}
