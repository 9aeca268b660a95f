import { useEffect, useImperativeHandle, useRef } from 'react';

import type { WidgetPageProps } from './WidgetPage.types';

export default function WidgetPage({
  html,
  title,
  height,
  testID,
  onMessage,
  ref,
}: WidgetPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({
    postMessage: (data) => frame.current?.contentWindow?.postMessage(data, location.origin),
  }));
  useEffect(() => {
    const listen = (event: MessageEvent<unknown>) => {
      if (event.source && event.source === frame.current?.contentWindow) onMessage(event.data);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [onMessage]);
  return (
    <iframe
      ref={frame}
      srcDoc={html}
      title={title}
      data-testid={testID}
      style={{ border: 0, width: '100%', height }}
    />
  );
}
