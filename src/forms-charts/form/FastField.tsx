import { type ComponentType, memo, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

import { formTestIds } from '@/ui/testIds';

import { componentsMap } from './componentsMap';
import type { FieldCriterion } from './criteria';
import { type DefaultEntry, isSameList, useField } from './useField';

/** A record of a field table. All that isn't named here goes to the input. */
export interface FieldConfig {
  name: string;
  /** A word of `componentsMap`, or the input itself. */
  component: keyof typeof componentsMap | ComponentType<never>;
  /** One that holds is enough, as in all these lists. Without a list the field is shown. */
  visible?: readonly FieldCriterion[];
  disabled?: readonly FieldCriterion[];
  /** Fill the field while it is empty. */
  defaults?: readonly DefaultEntry[];
  /** By which property the input reports a new value. */
  onChangeProp?: string;
  showErrorWhenDisabled?: boolean;
  /** False shows errors before the field was left once. */
  considerTouchedForError?: boolean;
  forceHide?: boolean;
  /** Puts the input into a view of its own. */
  wrapperViewProps?: ViewProps;
  /**
   * The input is drawn again when its value, error or state changes. Whatever else it follows
   * stands here: a list that comes later, a currency.
   */
  memoDependancies?: readonly unknown[];
  children?: ReactNode;
  [setting: string]: unknown;
}

/** One field of the form around it, as its record says. */
export function FastField({
  name,
  component,
  visible: visibleCriteria,
  disabled: disableCriteria,
  defaults: defaultsCriteria,
  onChangeProp = 'onChange',
  showErrorWhenDisabled = false,
  considerTouchedForError = true,
  forceHide = false,
  wrapperViewProps,
  memoDependancies = [],
  children,
  ...settings
}: FieldConfig) {
  const [{ value, visible, disabled }, { error = '', touched }, { setValue, setTouched }] =
    useField({ name, visibleCriteria, disableCriteria, defaultsCriteria });
  if (!visible || forceHide) return null;

  const isErrorShown =
    showErrorWhenDisabled || (!disabled && (touched || !considerTouchedForError));
  const input = (
    <Input
      component={typeof component === 'string' ? componentsMap[component] : component}
      watched={[value, error, touched, disabled, ...memoDependancies]}
      settings={{
        error: isErrorShown ? error : '',
        value,
        onBlur: () => setTouched(true),
        [onChangeProp]: setValue,
        disabled,
        testID: formTestIds.TEXT_INPUT_BOX,
        touched,
        ...settings,
        children,
      }}
    />
  );
  const isWrapped = wrapperViewProps && Object.keys(wrapperViewProps).length > 0;
  return isWrapped ? <View {...wrapperViewProps}>{input}</View> : input;
}

interface InputProps {
  component: unknown;
  watched: readonly unknown[];
  settings: object;
}

const Input = memo(
  function Input({ component, settings }: InputProps) {
    // The record and its input were written for each other.
    const Component = component as ComponentType<object>;
    return <Component {...settings} />;
  },
  (last, next) => isSameList(last.watched, next.watched),
);
