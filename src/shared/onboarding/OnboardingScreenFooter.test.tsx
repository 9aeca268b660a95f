import { fireEvent, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';

import { makeStore } from '@/store/makeStore';
import { renderScreen } from '@/testing/renderScreen';

import { OnboardingScreenFooter } from './OnboardingScreenFooter';

test.each([
  [false, ['next', 'keyboard', 'later', 'keyboard']],
  [true, ['later', 'keyboard']],
])('with disabled %s, pressing both buttons runs %j', async (disabled, expected) => {
  const calls: string[] = [];
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => void calls.push('keyboard'));
  renderScreen(makeStore(), () => (
    <OnboardingScreenFooter
      disabled={disabled}
      onPrimarySubmit={() => calls.push('next')}
      showSecondaryButton
      secondaryText="Later"
      onSecondarySubmit={() => calls.push('later')}
    />
  ));
  fireEvent.press(await screen.findByRole('button', { name: /next/i }));
  fireEvent.press(screen.getByRole('button', { name: /later/i }));
  expect(calls).toEqual(expected);
});
