import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { appendFileSync } from 'node:fs';

import { checkConsoleErrors } from '@/testing/consoleErrors';
import { openInstead } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import type { RouteName } from '@/constants/routes';
import type { AppStore } from '@/store/makeStore';

import type { Rows } from './rows.types';

type Node = ReactTestRendererJSON | string;

function read(node: Node, out: { texts: string[]; busy: string[]; hosts: Set<string> }) {
  if (typeof node === 'string') return void out.texts.push(node);
  const { props, children, type } = node;
  out.hosts.add(type);
  for (const name of ['accessibilityLabel', 'aria-label', 'placeholder', 'value', 'title'])
    if (typeof props[name] === 'string') out.texts.push(`[${props[name]}]`);
  if (props['aria-busy'] || props.accessibilityState?.busy) out.busy.push(`${type} busy`);
  if (
    (props.role === 'progressbar' || props.accessibilityRole === 'progressbar') &&
    props['aria-valuenow'] === undefined &&
    props.accessibilityValue?.now === undefined
  )
    out.busy.push('progressbar');
  children?.forEach((child) => read(child as Node, out));
}

export function look() {
  const out = { texts: [] as string[], busy: [] as string[], hosts: new Set<string>() };
  const json = screen.toJSON();
  for (const node of [json].flat()) if (node) read(node, out);
  return out;
}

export async function openRows(store: AppStore, rows: Rows) {
  for (const [route, given] of Object.entries(rows)) {
    const params = typeof given === 'function' ? given(store.getState()) : given;
    const begin = Date.now();
    let problem = '';
    try {
      await openInstead(store, route as RouteName, params);
      for (let turn = 0; turn < 40; turn++) {
        await act(() => {
          for (const image of screen.UNSAFE_queryAllByType('ViewManagerAdapter_ExpoImage' as never))
            fireEvent(image, 'load', { nativeEvent: { source: { width: 1, height: 1 } } });
        });
        if (!look().busy.length) break;
        await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
        await settle();
      }
      checkConsoleErrors();
    } catch (error) {
      problem = String(error).slice(0, 600);
    }
    const { texts, busy, hosts } = look();
    const { navigationRef } = require('@/app/navigation/navigation');
    appendFileSync(
      process.env.OUT ?? '/tmp/ovra/routes/out.txt',
      `\n=== ${route} → ${navigationRef.getCurrentRoute()?.name} ${Date.now() - begin}ms busy=${busy.join(',')} ${[...hosts].filter((h) => !/^(View|Text|RNSVG|RNS|RCT|Image|Modal|TextInput|ViewManager)/.test(h)).join(',')}\n${problem ? `!!! ${problem}\n` : ''}${texts.join(' | ')}\n`,
    );
  }
}
