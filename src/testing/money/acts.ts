import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import type { Backend } from '@backend/index';

/** Something that a customer does on the open screen. */
export interface Act {
  /** What it is done to; undefined while that isn't there. */
  find: () => ReactTestInstance | undefined;
  do: (target: ReactTestInstance, backend: Backend) => unknown;
}

type Name = string | RegExp;

const press = (target: ReactTestInstance) => fireEvent.press(target);
const pressOf = (role: string) => (name: Name) => ({
  // A sheet's button stands after that of the page, which often has the same name.
  find: () => screen.queryAllByRole(role, { name, disabled: false }).at(-1),
  do: press,
});
export const button = pressOf('button');
export const radio = pressOf('radio');

export const byId = (testID: string): Act => ({
  find: () => screen.queryAllByTestId(testID).at(-1),
  do: press,
});

export const slide: Act = {
  find: () => screen.queryAllByRole('button', { name: /^Slide to/ }).at(-1),
  do: (target) => fireEvent(target, 'accessibilityAction'),
};

export const type = (label: Name, text: string): Act => ({
  find: () => screen.queryAllByLabelText(label).at(-1),
  do: (target) => fireEvent.changeText(target, text),
});

/** The one-time code that was sent last. */
export const enterCode: Act = {
  find: () => screen.queryAllByTestId('otp_input_text').at(-1),
  do: (target, backend) => {
    const code = backend.outbox().findLast((message) => message.code)?.code;
    fireEvent.changeText(target, code ?? '');
  },
};

export const typeInto = (testID: string, text: string): Act => ({
  find: () => screen.queryAllByTestId(testID).at(-1),
  do: (target) => fireEvent.changeText(target, text),
});
