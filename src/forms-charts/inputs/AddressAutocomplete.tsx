import { randomUUID } from 'expo-crypto';
import { type ComponentProps, useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';

import type { FormValues } from '@/forms-charts/form/criteria';
import { useFormContext } from '@/forms-charts/form/FormProvider';
import { useTranslations } from '@/localisation/context';
import {
  type AddressDetails,
  type AddressSuggestions,
  getAddressDetails,
  getAddressSuggestions,
} from '@/store/account/addressThunks';
import { useAppDispatch } from '@/store/hooks';
import { Announced } from '@/ui/feedback/Announced';
import { showToast } from '@/ui/feedback/showToast';
import type { Option } from '@/ui/fields/options';
import { ZUIBaseDropdown } from '@/ui/fields/ZUIBaseDropdown';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { type AddressMapping, getAddressObject } from './getAddressObject';

type Place = AddressDetails['result'] & { parsedAddress: Record<string, string> };
type FieldProps = Omit<ComponentProps<typeof ZUIBaseDropdown>, 'onChange' | 'children'>;

interface AddressAutocompleteProps extends FieldProps {
  value?: string;
  onChange?: (text: string) => void;
  /**
   * Comes before `onChange` with the address's words, so that forms can fill the other fields. `since` is what the form
   * held when the place was chosen: `setValues` takes it too.
   */
  onSelect: (place: Place, since: FormValues) => void;
  /** How long to wait for more typing, in milliseconds. */
  debounce?: number;
  /** As many characters start the search. */
  minLength?: number;
  /** Limits the search, such as "country:au". */
  components?: string;
  addressMapping?: AddressMapping;
}

/** One line without blanks at its ends. */
const clean = (text: string) => text.replace(/[\r\n\u2006]/g, ' ').trim();

const queryOf = (parameters: [name: string, value: string][]) =>
  parameters
    // Nothing that was typed may look like a parameter of its own.
    .map(([name, value]) => `${name}=${value.replace(/&(?=\w+=)/g, '& ')}`)
    .join('&');

/** A field for an address, which suggests addresses while somebody types. */
export default function AddressAutocomplete({
  value = '',
  onChange,
  onSelect,
  debounce = 300,
  minLength = 1,
  components,
  addressMapping,
  onBlur,
  ...field
}: AddressAutocompleteProps) {
  const dispatch = useAppDispatch();
  const { values } = useFormContext();
  const { errors, general } = useTranslations();
  const [sessiontoken] = useState(randomUUID);
  const [text, setText] = useState(value);
  /** None before a search. */
  const [suggestions, setSuggestions] = useState<Option[]>();
  // The form's own texts, the first one and those that it sets later, start no search.
  const [given, setGiven] = useState({ value, start: value });
  if (given.value !== value) {
    setGiven({ value, start: value === text ? given.start : value });
    if (value !== text) {
      setText(value);
      setSuggestions(undefined);
    }
  }

  // What was asked last: answers to anything else come too late.
  const searched = useRef('');
  const chosen = useRef('');
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(
    () => () => {
      clearTimeout(waiting.current);
      chosen.current = '';
    },
    [],
  );

  const stopSearch = () => {
    clearTimeout(waiting.current);
    searched.current = '';
  };
  const search = (input: string) => {
    const query = queryOf([
      ...(components ? [['components', components] satisfies [string, string]] : []),
      ['input', input],
      ['sessiontoken', sessiontoken],
      ['types', 'address'],
    ]);
    searched.current = query;
    dispatch(
      getAddressSuggestions(query, ({ predictions = [] }: Partial<AddressSuggestions>) => {
        if (searched.current !== query) return;
        setSuggestions(
          predictions.map(({ description, place_id }) => ({ label: description, value: place_id })),
        );
      }),
    );
  };
  const type = (typed: string) => {
    stopSearch();
    chosen.current = '';
    setText(typed);
    onChange?.(typed);
    const input = clean(typed);
    if (input === '' || input.length < minLength || input === given.start) {
      setSuggestions(undefined);
    } else {
      waiting.current = setTimeout(() => search(input), debounce);
    }
  };
  const handlePlacePress = ({ label, value: id }: Option) => {
    stopSearch();
    setSuggestions(undefined);
    chosen.current = id;
    const query = queryOf([
      ['place_id', id],
      ['sessiontoken', sessiontoken],
      ['fields', 'address_components'],
    ]);
    const fill = ({ result }: AddressDetails) => {
      if (chosen.current !== id) return;
      const parsedAddress = getAddressObject(result.address_components, addressMapping);
      onSelect({ ...result, parsedAddress }, values);
      setText(label);
      Keyboard.dismiss();
      onChange?.(label);
    };
    const fail = () => {
      if (chosen.current === id) showToast(errors.unknown_error_text, { type: 'error' });
    };
    dispatch(getAddressDetails(query, fill, fail));
  };

  return (
    <ZUIBaseDropdown
      {...field}
      editable
      multiline
      showIcon={false}
      value={text}
      onChange={type}
      onBlur={(event) => {
        stopSearch();
        onBlur?.(event);
      }}
      isMenuVisible={suggestions !== undefined}
      onDropdownDismiss={() => setSuggestions(undefined)}
    >
      <ScrollView keyboardShouldPersistTaps="handled">
        {suggestions?.length === 0 && (
          <Announced>
            <ZUITextView variant="Body2-Reg" color="B03" style={{ padding: 12 }}>
              {general.no_result_found_caption}
            </ZUITextView>
          </Announced>
        )}
        <View role="menu" aria-label={field.label} {...arrowKeys('menuitem')}>
          {suggestions?.map((suggestion) => (
            <ZUITouchableRipple
              key={suggestion.value}
              role="menuitem"
              aria-label={suggestion.label}
              scaleOnPress={false}
              throttleTime={0}
              style={{ minHeight: 44, justifyContent: 'center', padding: 12, outlineOffset: -2 }}
              onPress={() => handlePlacePress(suggestion)}
            >
              <ZUITextView variant="Body2-Reg" color="B07">
                {suggestion.label}
              </ZUITextView>
            </ZUITouchableRipple>
          ))}
        </View>
      </ScrollView>
    </ZUIBaseDropdown>
  );
}
