import { useEffect, useRef, useState } from 'react';

/**
 * Keyboards that put a sign together from several keys enter it twice if a field's text is changed meanwhile. Until it
 * is done, `composed` is what has to stand there.
 */
export function useComposition() {
  const isComposing = useRef(false);
  const [composed, setComposed] = useState<string>();
  useEffect(() => {
    const listening = new AbortController();
    const start = () => {
      isComposing.current = true;
    };
    const end = () => {
      isComposing.current = false;
      setComposed(undefined);
    };
    document.addEventListener('compositionstart', start, listening);
    document.addEventListener('compositionend', end, listening);
    return () => listening.abort();
  }, []);
  return {
    composed,
    compose: (text: string) => {
      if (isComposing.current) setComposed(text);
    },
  };
}
