/*
 * Turns a definition's field list into elements, leaving out fields whose condition the current
 * values don't meet. It reads and sets values through the form context, so it has to be rendered
 * inside a `FormProvider`. The list is asked for again on each render, with texts, districts and
 * start values as its sources.
 */
import type { ComponentType, Ref } from 'react';
import { View } from 'react-native';

import { selectHkDistricts } from '@/app/init/store/selectors';
import { evalOpsList, isFormPrefilled } from '@/forms-charts/form/criteria';
import { FastField } from '@/forms-charts/form/FastField';
import { useFormContext } from '@/forms-charts/form/FormProvider';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';

import type { DetailsValues, FormBehaviour } from './definition';
import { formTestIds } from './fields/testIds';

/** Known from the sign-up or set by default: they don't make a form that somebody has filled in before. */
const PRESET = [
  'firstName',
  'lastName',
  'citizenship',
  'residentialStatus',
  'country',
  'allFieldVisible',
  'confirmResidentialAddress',
];

interface FieldListProps {
  behaviour: FormBehaviour;
  initialValues: DetailsValues;
  /** The field that `markedRef` is put on, to scroll to it. */
  marked?: string;
  markedRef?: Ref<View>;
}

/** The fields that the answers so far call for. */
export function FieldList({ behaviour, initialValues, marked, markedRef }: FieldListProps) {
  const { values, setValues } = useFormContext();
  const { forms } = useTranslations();
  const districts = useAppSelector(selectHkDistricts);
  const fields = behaviour.getFields({
    ...forms,
    districts,
    initialValues,
    // Without `getAddressValues` the spread gives an empty object, so no value is set. `since` is
    // handed through untouched.
    onAddressSelect: (place, since) => setValues({ ...behaviour.getAddressValues?.(place) }, since),
  });
  // Judged by the start values, not the current ones, so typing doesn't change the outcome
  // halfway.
  const isPrefilled = isFormPrefilled({
    initialValues: { ...initialValues },
    fields,
    defaultIgnoredFields: PRESET,
  });

  return fields.map((field, index) => {
    // The index counts hidden fields too. If the field at 3 disappears, the one at 4 keeps its
    // key, and with it its mounted input and focus.
    const key = `input-field-${index}-${field.name}`;
    // An entry without a name gets its settings as plain props. It has no value, and its
    // conditions are not evaluated here.
    if (field.name === undefined) {
      const { component, ...settings } = field;
      const Note = component as ComponentType<object>;
      return <Note key={key} {...settings} />;
    }
    const { visible, name } = field;
    // A field without a condition is shown at all times.
    if (visible && !evalOpsList(visible, values)) return null;
    return (
      <View
        key={key}
        ref={name === marked ? markedRef : undefined}
        testID={`${formTestIds.FIELD}_${index}_${name}`}
      >
        <FastField
          showAnimation={false}
          considerTouchedForError={!isPrefilled}
          {...field}
          value={values[name] ?? ''}
        />
      </View>
    );
  });
}
