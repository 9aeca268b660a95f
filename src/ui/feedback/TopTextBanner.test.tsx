import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { makeStore } from '@/store/makeStore';
import { showTopBarText } from '@/store/ui/slice';

import { TopTextBanner } from './TopTextBanner';
import { ZUIToast } from './ZUIToast';

test('what fails twice is told twice', () => {
  const show = jest.spyOn(ZUIToast, 'show').mockImplementation(() => {});
  const store = makeStore();
  render(
    <Provider store={store}>
      <TopTextBanner />
    </Provider>,
  );
  const fail = () => act(() => void store.dispatch(showTopBarText('It didn’t work.')));
  fail();
  fail();
  expect(show).toHaveBeenCalledTimes(2);
});
