import type { OtherTabs } from './otherTabs.types';

function open(): OtherTabs | undefined {
  // Older browsers have none.
  if (!('BroadcastChannel' in globalThis)) return undefined;
  const channel = new BroadcastChannel('ovra');
  return {
    tell: (text) => channel.postMessage(text),
    listen: (hear) => channel.addEventListener('message', ({ data }) => hear(String(data))),
  };
}

export const otherTabs = open();
