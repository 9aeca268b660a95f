import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import type { Backend } from '@backend/index';

/** Something that a customer does on the open screen. */
export interface Act {
  /** What it is done to; undefined while that isn't there. */
  find: () => ReactTestInstance | undefined;
  do: (target: ReactTestInstance, backend: Backend) => unknown;
  /** The same amount, written in another way. */
  rewritten?: Act;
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
export const tab = pressOf('tab');

export const byId = (testID: string): Act => ({
  find: () => screen.queryAllByTestId(testID).at(-1),
  do: press,
});

export const slide: Act = {
  find: () => screen.queryAllByRole('button', { name: /^Slide to/ }).at(-1),
  do: (target) => fireEvent(target, 'accessibilityAction'),
};

const typeAt = (find: Act['find'], text: string): Act => ({
  find,
  do: (target) => fireEvent.changeText(target, text),
  rewritten: text.includes('.') ? undefined : typeAt(find, `${text}.00`),
});
export const type = (label: Name, text: string) =>
  typeAt(() => screen.queryAllByLabelText(label).at(-1), text);
export const typeInto = (testID: string, text: string) =>
  typeAt(() => screen.queryAllByTestId(testID).at(-1), text);

/** The one-time code that was sent last. */
export const enterCode: Act = {
  find: () => screen.queryAllByTestId('otp_input_text').at(-1),
  do: (target, backend) => {
    const code = backend.outbox().findLast((message) => message.code)?.code;
    fireEvent.changeText(target, code ?? '');
  },
};
