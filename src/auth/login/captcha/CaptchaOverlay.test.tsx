import { configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { apiAction } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { CaptchaOverlay } from './CaptchaOverlay';
import { getWidgetHTML } from './getWidgetHTML';

// The first look at the area loads and transforms it.
configure({ asyncUtilTimeout: 20_000 });

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

async function askWithCaptcha() {
  const backend = createBackend();
  const { store } = await signIn(backend, 'mei');
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <View>
          <CaptchaOverlay />
        </View>
      </Provider>
    </SafeAreaProvider>,
  );
  backend.faults.next('ACCOUNT_CONFIG_URL', { status: 428 });
  const onSuccess = jest.fn();
  const onFailure = jest.fn();
  store.dispatch(apiAction({ url: ApiUrls.ACCOUNT_CONFIG_URL, onSuccess, onFailure }));
  const widget = await screen.findByTestId('captcha_widget');
  return { widget, onSuccess, onFailure };
}

test('a request that waits for a captcha goes out again once it is solved', async () => {
  const { widget, onSuccess } = await askWithCaptcha();
  fireEvent(widget, 'message', { nativeEvent: { data: 'solved' } });
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
});

test('closing the captcha gives the request up', async () => {
  const { onSuccess, onFailure } = await askWithCaptcha();
  fireEvent.press(screen.getByRole('button', { name: 'Dismiss' }));
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(onSuccess).not.toHaveBeenCalled();
});

test('nothing that is put into the widget’s page can leave its place', () => {
  const html = getWidgetHTML('</script><b>', '"+alert(1)+"', 'red}</style><b>', 'https://a"><b>');
  expect(html).not.toContain('<b>');
  expect(html).toContain(String.raw`language: "\"+alert(1)+\""`);
});
