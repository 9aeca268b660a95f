import { View, type ViewProps } from 'react-native';

import { arrowKeys } from '@/ui/press/arrowKeys';

export interface RadioGroupProps extends ViewProps {
  /** What is chosen here. */
  'aria-label': string | undefined;
  /** The id of a text below, such as an error. */
  'aria-describedby'?: string;
  /** Its options are checkboxes. */
  isMultiple?: boolean;
}

/** The answers to one question. The arrow keys walk through them. */
export const RadioGroup = ({ isMultiple = false, ...rest }: RadioGroupProps) => (
  <View
    role={isMultiple ? 'group' : 'radiogroup'}
    {...arrowKeys(isMultiple ? 'checkbox' : 'radio')}
    {...rest}
  />
);
