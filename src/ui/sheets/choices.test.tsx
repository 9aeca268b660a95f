import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/testing/renderScreen';
import { storeOver } from '@/testing/signIn';
import { pressThrottle } from '@/ui/hooks/useThrottleFunction';
import { createBackend } from '@backend/index';

import { ChoicePopup } from './ChoicePopup';
import { ChoiceSheet } from './ChoiceSheet';

test.each([
  ['ChoicePopup', ChoicePopup],
  ['ChoiceSheet', ChoiceSheet],
])('%s calls back once on a double tap', async (_, Choice) => {
  pressThrottle.time = 60_000;
  const confirm = jest.fn();
  renderScreen(storeOver(createBackend()), () => (
    <Choice isVisible label="Sure?" primaryText="Yes" onPrimaryPress={confirm} />
  ));
  const yes = await screen.findByRole('button', { name: /yes/i });
  fireEvent.press(yes);
  fireEvent.press(yes);
  expect(confirm).toHaveBeenCalledTimes(1);
});
