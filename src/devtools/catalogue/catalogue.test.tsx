import { fireEvent, screen, within } from '@testing-library/react-native';

import { expectConsoleError } from '@/testing/consoleErrors';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { storeOver } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { ComponentCatalogue } from './ComponentCatalogue';
import { sections } from './sections';

const stories = sections.flatMap((section) => section.stories);

const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => fireEvent.press(button(name));
// Some stories are bars with a back button themselves.
const goBack = () => {
  const [first] = screen.getAllByTestId(/header_back_button/);
  if (first) fireEvent.press(first);
};
const openTab = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));
const preview = () => within(screen.getByTestId('preview'));

beforeEach(() => void renderScreen(storeOver(createBackend()), ComponentCatalogue));

// A component that can't be drawn fails the test by its console.error.
test('shows every story of the list', async () => {
  for (const { title, name } of stories) {
    expect(screen.queryByTestId('preview')).toBeNull();
    press(`${title}, ${name}`);
    await settle();
    expect(screen.getByTestId('preview')).toBeOnTheScreen();
    goBack();
  }
});

test.each([
  ['its own', 'FileUploadButton/Example', { status: 'uploading' }],
  ['its control’s', 'IconButton/Example', { size: 'large' }],
  ['its module’s', 'adapters/SelectInputAdapter/AtTheme', { label: 'Dropdown Label', theme: 'at' }],
])('a story begins with %s values', (_, id, values) => {
  expect(stories.find((story) => story.id === id)?.initialArgs).toMatchObject(values);
});

test('what is chosen in a component shows in its controls, and is still there later', () => {
  press('adapters/CheckboxAdapter, Default');
  fireEvent.press(preview().getByRole('checkbox', { checked: false }));
  expect(screen.getByRole('switch', { name: 'value', checked: true })).toBeOnTheScreen();
  openTab('Actions');
  expect(screen.getByText('onPress(true)')).toBeOnTheScreen();
  expect(screen.getByText('onCheckChange(true)')).toBeOnTheScreen();

  goBack();
  press('adapters/CheckboxAdapter, Default');
  expect(preview().getByRole('checkbox', { checked: true })).toBeOnTheScreen();
  press('Reset arguments');
  expect(preview().getByRole('checkbox', { checked: false })).toBeOnTheScreen();
});

test('the background is light until another is chosen', () => {
  press('Banner, Example');
  expect(screen.getByTestId('preview')).toHaveStyle({ backgroundColor: '#ffffff' });
  openTab('Backgrounds');
  fireEvent.press(screen.getByRole('radio', { name: 'Dark' }));
  expect(screen.getByTestId('preview')).toHaveStyle({ backgroundColor: '#091E39' });
});

test('arguments that a component can’t draw are taken back', () => {
  press('adapters/RadioInputAdapter, Default');
  const options = () => screen.getByLabelText('options');
  fireEvent.changeText(options(), '[{');
  expect(screen.getByText('Type JSON.')).toBeOnTheScreen();
  expect(preview().getByRole('radio', { name: 'label 1' })).toBeOnTheScreen();

  expectConsoleError(/map is not a function/);
  fireEvent.changeText(options(), '{}');
  fireEvent.press(preview().getByRole('button', { name: 'Reset arguments' }));
  expect(preview().getByRole('radio', { name: 'label 1' })).toBeOnTheScreen();
});
