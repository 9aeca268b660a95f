import { fireEvent, screen } from '@testing-library/react-native';

import { Routes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import { ZUIToast } from '@/ui/feedback/ZUIToast';

let toasts: string[] = [];
beforeEach(() => {
  toasts = [];
  jest.spyOn(ZUIToast, 'show').mockImplementation((text) => void toasts.push(text));
});

const open = (situation: string) =>
  openScreen('siti', Routes.FUNDS_IN_TRANSIT, { portfolioId: '100301' }, (backend) =>
    backend.situation(situation, 'siti'),
  );
const cancelButtons = () => screen.queryAllByRole('button', { name: 'Cancel request' });

async function cancelTwice() {
  fireEvent.press(screen.getByRole('button', { name: 'Cancel request' }));
  await settle();
  const confirm = cancelButtons().slice(-1);
  [...confirm, ...confirm].forEach((button) => fireEvent.press(button));
  await settle();
}

it.each([
  ['deposit received', 'Deposited', 0],
  ['withdrawal received', 'Requested', 1],
  ['withdrawal frozen', 'Requested', 0],
  ['withdrawal completed', 'Withdrawn', 0],
  ['transfer under way', 'Requested', 0],
])('%s has come as far as "%s"', async (situation, text, cancellable) => {
  await open(situation);
  expect(screen.getAllByRole('progressbar')[0]).toHaveAccessibilityValue({ text });
  expect(cancelButtons()).toHaveLength(cancellable);
});

it('cancels a withdrawal once', async () => {
  const { backend } = await open('withdrawal received');
  const sent = watchBodies(backend, 'CANCEL', 'PATCH');
  await cancelTwice();
  expect(sent).toEqual([{ hidden: true }]);
  expect(toasts).toEqual(['Your withdrawal request is cancelled.']);
  expect(screen.getByText('Cancelled')).toBeOnTheScreen();
});

it('says why it is too late, and keeps the card', async () => {
  const { backend } = await open('withdrawal about to freeze');
  backend.clock.advance('1 minute');
  await cancelTwice();
  expect(toasts).toEqual([expect.stringMatching(/already being processed/)]);
  expect(screen.getByText('Withdrawal')).toBeOnTheScreen();
});

it('says that the bank refused a withdrawal, and what happens next', async () => {
  await open('withdrawal payment failed');
  expect(screen.getByText(/didn’t accept the payment.*try again tomorrow/)).toBeOnTheScreen();
  expect(screen.queryByText(/Estimated time/)).toBeNull();
  expect(cancelButtons()).toEqual([]);
});

it('shows what became of a cancellation whose answer was lost', async () => {
  const { backend } = await open('withdrawal received');
  backend.faults.next('CANCEL', { method: 'PATCH', answer: 'lost' });
  await cancelTwice();
  expect(toasts).toEqual([expect.stringMatching(/^We couldn’t confirm/)]);
  expect(screen.getByText('Cancelled')).toBeOnTheScreen();
});

it.each([
  ['deposit received', 'Your funds will be invested soon'],
  ['withdrawal received', 'Your withdrawal is under way'],
  ['withdrawal payment failed', 'Your bank didn’t accept the payment'],
])('of a %s the portfolio says "%s"', async (situation, text) => {
  await openScreen('siti', Routes.ACTIVE_PORTFOLIO, { portfolioId: 100_301 }, (backend) =>
    backend.situation(situation, 'siti'),
  );
  expect(screen.getByText(text)).toBeOnTheScreen();
});
