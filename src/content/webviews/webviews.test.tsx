import { act, render, screen } from '@testing-library/react-native';
import { type ComponentProps, createElement } from 'react';
import { Linking } from 'react-native';
import type { WebView } from 'react-native-webview';

import { updateUatToken } from '@/app/request/urls/slice';
import { LOCAL_HOST } from '@/constants/links';
import { makeStore } from '@/store/makeStore';
import { renderScreen } from '@/testing/renderScreen';
import { YoutubePlayer } from '@/ui/images/YoutubePlayer';

import { CalendlyWebview } from './CalendlyWebview';
import { OvraWebview } from './OvraWebview';
import { Webview } from './Webview';

const mockAwake = jest.fn();
jest.mock('@/platform/keepAwake', () => ({
  keepAwake: (isNeeded: boolean) => void mockAwake(isNeeded),
}));

/** The web view of the phone stands in tests as a plain element. */
const webView = () =>
  screen.UNSAFE_queryByType('WebView' as never)?.props as ComponentProps<typeof WebView>;

async function open(webViewUrl: string, more: object = {}) {
  const store = makeStore();
  store.dispatch(updateUatToken('secret'));
  renderScreen(store, Webview, { params: { webViewUrl, title: 'Page', ...more } });
  await screen.findByText('Page');
  return webView();
}

test.each(['javascript:alert(1)', 'file:///etc/hosts', 'data:text/html,x', 'ovra://goto/Login'])(
  '%s is no page',
  async (url) => {
    expect(await open(url)).toBeUndefined();
  },
);

test.each([Webview, OvraWebview, CalendlyWebview])(
  '%p without an address says so, and leads back',
  async (Screen) => {
    renderScreen(makeStore(), Screen, { params: {} });
    await screen.findByText('Page not found');
    expect(screen.getByRole('button', { name: /^go back$/i })).toBeOnTheScreen();
  },
);

test('the token of the test environments goes to our own hosts only', async () => {
  const ours = await open(`${LOCAL_HOST}/web/pages/faq`);
  expect(ours.source).toMatchObject({ headers: { 'X-Custom-PSK': 'secret' } });
  screen.unmount();
  const theirs = await open(`https://evil.example/?${LOCAL_HOST}/web`);
  expect(theirs.source).toEqual({ uri: expect.any(String), headers: {} });
});

test.each([
  ['mailto:help@bank.example', 'mailto:help@bank.example'],
  ['tel:+6561234567', 'tel:+6561234567'],
  ['bank://approve?id=7', 'bank://approve?id=7'],
  ['intent://approve?id=7#Intent;package=com.bank;scheme=bank;end', 'bank://approve?id=7'],
  ['intent://etc/hosts#Intent;scheme=file;end', undefined],
  ['javascript:alert(1)', undefined],
])('a page’s link to %s is for another app, or for none', async (url, handedOver) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockClear();
  openURL.mockRejectedValue(new Error('No app'));
  const { onShouldStartLoadWithRequest: mayOpen, originWhitelist } =
    await open('https://bank.example');
  expect(originWhitelist).toEqual(['*']);
  expect(mayOpen?.({ url } as never)).toBe(false);
  expect(openURL.mock.calls).toEqual(handedOver ? [[handedOver]] : []);
});

test('a frame in a page opens another app only when somebody taps in it', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  const { onShouldStartLoadWithRequest: mayOpen } = await open('https://news.example');
  const frame = { url: 'itms-apps://game', isTopFrame: false };
  expect(mayOpen?.({ ...frame, navigationType: 'other' } as never)).toBe(false);
  expect(openURL).not.toHaveBeenCalled();
  expect(mayOpen?.({ ...frame, navigationType: 'click' } as never)).toBe(false);
  expect(openURL).toHaveBeenCalledWith(frame.url);
});

test('a page that may not lead elsewhere doesn’t', async () => {
  const page = 'https://bank.example/login';
  const { onShouldStartLoadWithRequest: mayOpen } = await open(page, { disableRedirects: true });
  const ask = (url: string) => mayOpen?.({ url } as never);
  expect(ask(`${page}?step=2`)).toBe(true);
  expect(ask(`https://evil.example/?from=${page}`)).toBe(false);
});

test('a document that can’t be shown is fetched anew, once', async () => {
  await open('https://a.sg/terms.pdf?region=hk');
  interface Pdf {
    source: { uri: string; cache: boolean };
    onError: () => void;
  }
  const pdf = () => screen.UNSAFE_getByType('Pdf' as never).props as Pdf;
  expect(pdf().source).toMatchObject({ uri: 'https://a.sg/terms.pdf?region=hk', cache: true });
  act(() => pdf().onError());
  expect(pdf().source).toMatchObject({
    uri: 'https://a.sg/terms.pdf?region=hk&reload=true',
    cache: false,
  });
  act(() => pdf().onError());
  expect(screen.getByText('Something went wrong. Please try again.')).toBeOnTheScreen();
});

test('a phone stays awake while a video plays, and no longer', () => {
  const [onPlayingEvent, onEndedEvent] = [jest.fn(), jest.fn()];
  const url = 'https://a.sg/watch?v=abc&t=90s';
  render(createElement(YoutubePlayer, { url, onPlayingEvent, onEndedEvent }));
  expect(webView().source).toMatchObject({ html: expect.stringContaining('start=90') });
  const tell = (state: number) =>
    act(() => {
      const data = JSON.stringify({ event: 'onStateChange', info: state });
      webView().onMessage?.({ nativeEvent: { data } } as never);
    });
  for (const state of [1, 1, 2, 3, 1, 0]) tell(state);
  expect(mockAwake.mock.calls.flat()).toEqual([true, false, true, false]);
  expect(onPlayingEvent).toHaveBeenCalledTimes(2);
  expect(onEndedEvent).toHaveBeenCalledTimes(1);

  tell(1);
  screen.unmount();
  expect(mockAwake).toHaveBeenLastCalledWith(false);
});
