import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { getInitDetails } from '@/app/init/getInitDetails';
import { signIn } from '@/testing/signIn';
import { ZUIToast } from '@/ui/feedback/ZUIToast';
import { createBackend } from '@backend/index';

import AddressAutocomplete from './AddressAutocomplete';
import { HKIDNumberInput } from './HKIDNumberInput';
import { MenuWithSubChild } from './MenuWithSubChild';
import { SelectCountryDropdown } from './SelectCountryDropdown';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

const pause = () => new Promise<void>((resolve) => setTimeout(resolve, 60));

async function start() {
  const backend = createBackend();
  const { store } = await signIn(backend, 'arjun');
  await store.dispatch(getInitDetails());
  const wrapper = ({ children }: { children: ReactNode }) => (
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>{children}</Provider>
    </SafeAreaProvider>
  );
  return { backend, wrapper };
}

test('an identity number of Hong Kong is one text in two boxes', () => {
  const onChange = jest.fn();
  const { rerender } = render(<HKIDNumberInput label="HKID" onChange={onChange} />);
  const boxes = () => [screen.getByLabelText('HKID'), screen.getByLabelText('HKID ( )')] as const;
  const edit = (value: string, box: 0 | 1, typed: string) => {
    rerender(<HKIDNumberInput label="HKID" value={value} onChange={onChange} />);
    fireEvent.changeText(boxes()[box], typed);
    return onChange.mock.lastCall?.[0];
  };
  // The account's number can come later than the field.
  expect(edit('A123456(7)', 0, 'A123457')).toBe('A123457(7)');
  expect(boxes().map(({ props }) => props.value)).toEqual(['A123456', '7']);
  expect(edit('A123456(7)', 1, '8')).toBe('A123456(8)');
  expect(edit('A123456(7)', 1, '')).toBe('A123456');
  expect(edit('A123456', 1, '8')).toBe('A123456(8)');
  expect(edit('A123456', 1, ')')).toBe('A123456');
  expect(edit('A123456', 1, '(')).toBe('A123456');
  const longest = 'AB 123456 (7)';
  expect(edit('B1(2)', 0, longest.slice(0, boxes()[0].props.maxLength))).toBe('AB123456(7)');
  // A digit that is to replace another one, and a whole number that was pasted.
  expect(edit('A123457(3)', 0, 'A1234576')).toBe('A1234576(3)');
  expect(edit('B1(2)', 0, 'A1234563')).toBe('A123456(3)');
});

test.each([
  ['A1234563', ['A123456', '3']],
  ['ab9876543', ['ab987654', '3']],
  ['G123456A', ['G123456', 'A']],
  ['A123456(3)', ['A123456', '3']],
  ['A 123456 3', ['A123456', '3']],
  // "<" takes back the last sign.
  ['A1234562<3', ['A123456', '3']],
  ['A11234563', ['A11234563', '']],
  ['AB987654', ['AB987654', '']],
])('"%s", typed key by key into the first box, fills both as %j', (keys, filled) => {
  function Form() {
    const [value, setValue] = useState('');
    return <HKIDNumberInput label="HKID" value={value} onChange={setValue} />;
  }
  render(<Form />);
  const box = () => screen.getByLabelText('HKID');
  for (const key of keys) {
    const { value } = box().props;
    fireEvent.changeText(box(), key === '<' ? value.slice(0, -1) : value + key);
  }
  fireEvent(box(), 'blur');
  expect([box(), screen.getByLabelText('HKID ( )')].map(({ props }) => props.value)).toEqual(
    filled,
  );
});

test('a menu in groups takes presses on its options only', () => {
  const onPress = jest.fn();
  const options = [
    { label: 'Asia' },
    { label: 'Singapore', value: 'SG' },
    { label: 'Hong Kong', value: 'HK', disabled: true },
    { label: 'Europe' },
    { label: 'France', value: 'FR' },
  ];
  render(<MenuWithSubChild filteredResults={options} selectedValue="FR" onPress={onPress} />);
  for (const option of screen.getAllByRole('radio')) fireEvent.press(option);
  expect(onPress.mock.calls).toEqual([['SG'], ['FR']]);
  expect(screen.getByRole('radio', { name: 'France' })).toBeChecked();
});

describe('a country', () => {
  const offered = () =>
    screen.getAllByTestId('country_item_text').map(({ props }) => props.children);
  // The flags and the rest of the list come a moment later.
  const press = async (role: 'button' | 'radio', name: string) => {
    fireEvent.press(screen.getByRole(role, { name }));
    await act(pause);
  };
  const find = async (text: string) => {
    fireEvent.changeText(screen.getByTestId('country_search'), text);
    await act(pause);
  };

  test('is found by its name, and not offered where it was taken out', async () => {
    const { wrapper } = await start();
    const onChange = jest.fn();
    render(
      <SelectCountryDropdown
        label="Tax residence"
        type="TAX_INFO"
        excludeCountryList={['Singapore', 'Malaysia']}
        onChange={onChange}
      />,
      { wrapper },
    );
    await press('button', 'Tax residence');
    expect(offered()).not.toContain('Singapore');
    await find('malaw');
    expect(offered()).toEqual(['Malawi']);
    await find("cote d'ivoire ");
    expect(offered()).toEqual(['Côte d’Ivoire']);
    await find('atlantis');
    expect(screen.getByText('No results found')).toBeOnTheScreen();
    await find('hong');
    await press('radio', 'Hong Kong');
    expect(onChange).toHaveBeenCalledWith('Hong Kong');
  });

  test('is chosen by its dialling code', async () => {
    const { wrapper } = await start();
    const onChange = jest.fn();
    render(
      <SelectCountryDropdown showCountryPhoneCode label="Code" value="+852" onChange={onChange} />,
      { wrapper },
    );
    await press('button', 'Code, +852');
    expect(screen.getByRole('radio', { name: 'Hong Kong (+852)' })).toBeChecked();
    await press('radio', 'Singapore (+65)');
    expect(onChange).toHaveBeenCalledWith('+65');
  });

  test('is the only one ticked, although others share its dialling code', async () => {
    const { wrapper } = await start();
    render(
      <SelectCountryDropdown
        showAllCountries
        showCountryPhoneCode
        label="Code"
        value="+1"
        onChange={jest.fn()}
      />,
      { wrapper },
    );
    for (const name of ['United States (+1)', 'Canada (+1)']) {
      await press('button', 'Code, +1');
      await find('(+1)');
      await press('radio', name);
      await press('button', 'Code, +1');
      await find('(+1)');
      expect(screen.getAllByRole('radio', { checked: true })).toEqual([
        screen.getByRole('radio', { name }),
      ]);
      await press('radio', name);
    }
  });
});

describe('an address', () => {
  type Props = Partial<ComponentProps<typeof AddressAutocomplete>>;
  const onSelect = jest.fn();
  function Field({ value: start = '', ...props }: Props) {
    const [value, setValue] = useState(start);
    return (
      <AddressAutocomplete
        label="Street"
        placeholder="Search"
        debounce={0}
        onSelect={onSelect}
        {...props}
        value={value}
        onChange={setValue}
      />
    );
  }
  const field = () => screen.getByPlaceholderText('Search');
  const type = (text: string) => fireEvent.changeText(field(), text);

  test('is suggested, and brings its parts along', async () => {
    const { wrapper } = await start();
    render(<Field addressMapping={{ zip: ['postal_code'] }} />, { wrapper });
    type('raffles');
    fireEvent.press(await screen.findByRole('menuitem'));
    await waitFor(() => expect(field().props.value).toBe('1 Raffles Place, Singapore 048616'));
    expect(onSelect).toHaveBeenCalledWith(
      expect.objectContaining({ parsedAddress: { zip: '048616' } }),
      {},
    );
    // The form's own text asks for nothing.
    await pause();
    expect(screen.queryByRole('menuitem')).not.toBeOnTheScreen();
  });

  test('has suggestions for the latest text only', async () => {
    const { backend, wrapper } = await start();
    const answer = backend.faults.hold('PLACES_API');
    render(<Field value="1 Main Street" />, { wrapper });
    type('queensway');
    await pause();
    type('george');
    expect(await screen.findByRole('menuitem')).toHaveTextContent(/^100 George Street/);
    answer();
    await pause();
    expect(screen.getByRole('menuitem')).toHaveTextContent(/^100 George Street/);
    type('atlantis');
    expect(await screen.findByText('No results found')).toBeOnTheScreen();
    type('1 Main Street ');
    expect(screen.queryByRole('menu')).not.toBeOnTheScreen();
  });

  test('that can’t be loaded says so, and leaves the text as it was typed', async () => {
    const { backend, wrapper } = await start();
    render(
      <>
        <Field />
        <ZUIToast />
      </>,
      { wrapper },
    );
    type('raffles');
    const suggestion = await screen.findByRole('menuitem');
    backend.faults.next('PLACES_API', { status: 500 });
    fireEvent.press(suggestion);
    expect(await screen.findByText('Something went wrong. Please try again.')).toBeOnTheScreen();
    expect(field().props.value).toBe('raffles');
  });

  test('follows the form that clears it', async () => {
    const { wrapper } = await start();
    const props = { placeholder: 'Search', onSelect };
    const { rerender } = render(<AddressAutocomplete {...props} value="Queensway" />, { wrapper });
    rerender(<AddressAutocomplete {...props} value="" />);
    expect(field().props.value).toBe('');
  });
});
