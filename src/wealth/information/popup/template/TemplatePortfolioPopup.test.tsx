/*
 * Goes through the pop-up as a customer would: investing, trying again after a failed load,
 * booking a call and writing to the adviser. Each test mounts it with `showPopup` and finds its
 * parts by role, text or test id. The chat test switches to fake timers halfway, so real ones are
 * restored after every test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { showPopup } from '@/testing/showPopup';

import { TemplatePortfolioPopup } from './TemplatePortfolioPopup';
import { templatePortfolioPopupTestIds as testIds } from './testIds';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

afterEach(() => jest.useRealTimers());

test.each([
  ['mei', 'CORE_GROWTH', 'Core Growth'],
  // Its data come by a request of their own.
  ['mei', 'CUSTOM_USD', 'Custom'],
  ['chloe', 'INCOME_PURE_HK', /Rendo/],
])('%s reads about %s and invests in it', async (id, type, name) => {
  const { entry, onSubmit } = await showPopup(id, type, TemplatePortfolioPopup);
  await screen.findAllByText(name);
  fireEvent.press(screen.getByTestId(testIds.INVEST_BUTTON));
  // The entry is handed back as it came in, together with its type.
  expect(onSubmit).toHaveBeenCalledWith(entry, type);
});

test('a portfolio that can’t be loaded is tried again, and its adviser can be called', async () => {
  const { onDismiss } = await showPopup('mei', 'CORE_GROWTH', TemplatePortfolioPopup, (backend) =>
    backend.faults.next('PORTFOLIOS_DATA_API', { status: 500 }),
  );
  await screen.findByRole('button', { name: 'Retry' });
  await act(async () => press('Retry'));
  await screen.findByText('Core Growth');
  press('Book a call');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.CALENDLY_WEBVIEW));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ url: expect.any(String) });
  // `false` says that the customer isn't done, which is how `usePopupVisibility` knows to open the
  // pop-up again later.
  expect(onDismiss).toHaveBeenCalledWith(false);
});

test.each([
  [
    'left alone',
    false,
    [[expect.stringMatching(/\?with=rachel&language=en&text=Fees%20%26%20risks%3F$/)]],
  ],
  ['cancelled', true, []],
])('the way to a chat with the adviser, %s', async (_, isCancelled, opened) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  await showPopup('mei', 'CORE_GROWTH', TemplatePortfolioPopup);
  press('Chat on WhatsApp');
  // The spaces around the message are expected to be trimmed and the rest encoded, so that "&"
  // becomes %26 and doesn't end the text parameter.
  fireEvent.changeText(await screen.findByLabelText('Type a message'), ' Fees & risks? ');
  // Switched on just before the press, so that the wait it starts runs on the fake clock.
  jest.useFakeTimers();
  press('Continue in WhatsApp');
  await act(() => jest.advanceTimersByTimeAsync(1_500));
  expect(openURL).not.toHaveBeenCalled();
  // Falls within the wait: after 1.5 seconds nothing has been opened yet.
  if (isCancelled) fireEvent.press(screen.getByRole('button', { name: /dismiss/i }));
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  // Compares the full list of calls after 6.5 seconds, so a second opening would fail the test
  // too.
  expect(openURL.mock.calls).toEqual(opened);
});
