/*
 * Checks that one press of `ConfirmButton` both reaches analytics and runs the caller's action
 * once.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { primaryAnalytics } from '@/platform/marketing';
import { makeStore } from '@/store/makeStore';
import { renderScreen } from '@/testing/renderScreen';

import { ConfirmButton } from './ConfirmButton';

// The columns are scope, type, button name and the two expected labels. The first two rows share a
// scope but differ in type: `CUSTOM_USD` has to arrive as `Custom` and `Dashboard`, not as
// `Onboarding`.
test.each([
  ['recommended_portfolio', 'REIT', 'Confirm portfolio', 'REIT', 'Onboarding'],
  ['recommended_portfolio', 'CUSTOM_USD', 'Confirm portfolio', 'Custom', 'Dashboard'],
  ['update_portfolio', 'REIT', 'Update portfolio', 'REIT', 'Dashboard'],
] as const)(
  'in %s, a press for %s is logged and acts',
  async (scope, type, name, Label1, Label2) => {
    const track = jest.spyOn(primaryAnalytics, 'track');
    const act = jest.fn();
    renderScreen(makeStore(), () => (
      <ConfirmButton scope={scope} portfolioType={type} onButtonPress={act} />
    ));
    // The label is matched without regard to case, as the button is set in capitals.
    fireEvent.press(await screen.findByRole('button', { name: new RegExp(name, 'i') }));
    expect(track).toHaveBeenLastCalledWith(
      'portfolio_data_clicks',
      expect.objectContaining({ Label1, Label2, Outcome: `${name} button clicked successfully` }),
    );
    expect(act).toHaveBeenCalledTimes(1);
  },
);
