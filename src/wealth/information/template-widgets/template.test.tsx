/*
 * Draws widget templates through addComponentToTemplate and checks what reaches the screen. Some
 * templates are written by hand, others come from the test backend after a login. The helper draw
 * turns configs into components, mounts them on a page with a fresh store and hands the components
 * back for counting. The later tests press something and look at what follows: an opened answer, a
 * recorded event, an error text or a new route. crashReporter.records and eventRecord are shared
 * arrays, so a test that reads one empties it first.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { crashReporter } from '@/platform/crashReporter';
import { eventRecord } from '@/platform/marketing';
import { makeStore } from '@/store/makeStore';
import { renderScreen } from '@/testing/renderScreen';
import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';

import { addComponentToTemplate, widgets } from './addComponentToTemplate';
import { HeaderWidgetTestIds } from './testIds';
import type { WidgetConfig } from './widget.types';

const fact = (label: string, value: string) => ({ label, value });
const text = (content: string): WidgetConfig => ({
  type: 'TEXT_WIDGET',
  data: { text: content },
});

/**
 * The components are returned so that a test can count them, including those that draw nothing. A
 * test that doesn't care about closing the page leaves onDismiss out.
 */
function draw(items: WidgetConfig[], onDismiss?: (isDone: boolean) => void) {
  // Built once, outside Page. Building them inside would give React new component types on a
  // redraw, and it would remount them and lose their state, such as which questions are open.
  const Components = addComponentToTemplate(items, onDismiss);
  const Page = () => (
    <View>
      {Components.map((Item, index) => (
        <Item key={index} portfolioType="CORE_GROWTH" />
      ))}
    </View>
  );
  // Routes.WEBVIEW is offered as a destination because the presentation test presses a button that
  // navigates there.
  renderScreen(makeStore(), Page, { destinations: [Routes.WEBVIEW] });
  return Components;
}

test('every widget is drawn; broken and unknown ones are left out', async () => {
  // Thirteen known types, one that has no widget, and 'constructor', which a plain object
  // inherits: a bare lookup by name would find a function there instead of nothing.
  const names = [
    'HEADER_WIDGET',
    'BADGE_WIDGET',
    'BULLET_LIST_WIDGET',
    'DATA_TILE_WIDGET',
    'PRESENTATION_BUTTON_WIDGET',
    'TAB_SECTION_WIDGET',
    'TEXT_WIDGET',
    'IMAGE_WIDGET',
    'KEY_VALUE_WIDGET',
    'TIMELINE_WIDGET',
    'DOCUMENT_LIST_WIDGET',
    'ACCORDION_WIDGET',
    'CUTOFF_DATE_WIDGET',
    'FUTURE_WIDGET',
    'constructor',
  ];
  // The 15 bare items each keep a place in the result even when they draw nothing. The five filled
  // ones add five more, and the tab widget counts twice because of its bar, so 15 + 6 makes 21.
  const components = draw([
    // Each without anything that it needs.
    ...names.map((type) => ({ type })),
    {
      type: 'TOP_SECTION_WIDGET',
      content: [
        { type: 'HEADER_WIDGET', data: { portfolioName: 'Core Growth' } },
        { type: 'BADGE_WIDGET', data: { badges: ['New'] } },
      ],
    },
    {
      type: 'TAB_WIDGET',
      content: [
        {
          type: 'TAB_SECTION_WIDGET',
          header: { title: 'Facts', tooltip: { title: 'Facts', content: 'What is known' } },
          content: [
            { type: 'KEY_VALUE_WIDGET', data: { values: [fact('Fee', '0.6%')] } },
            { type: 'TIMELINE_WIDGET', data: { values: [fact('Day 1', 'We invest')] } },
            { type: 'BULLET_LIST_WIDGET', data: { bulletPoints: ['Calm'] } },
          ],
        },
      ],
    },
    {
      type: 'DATA_TILE_LIST_WIDGET',
      content: [{ type: 'DATA_TILE_WIDGET', data: fact('Funds', '12') }],
    },
    { type: 'CUTOFF_DATE_WIDGET', data: { label: 'Until 14:00' } },
    text('Last'),
  ]);
  // The bar of the tabs stands ahead of them.
  expect(components).toHaveLength(names.length + 6);
  await screen.findByText('Last');
  // getByText throws on no match and also on several, so each of these texts must be on the screen
  // exactly once.
  for (const shown of ['Core Growth', 'New', 'Facts', '0.6%', 'We invest', 'Calm', 'Until 14:00'])
    expect(screen.getByText(shown)).toBeOnTheScreen();
  // The odd tile's copy takes room, but nobody hears of it twice.
  expect(screen.getAllByText('12')).toHaveLength(1);

  fireEvent.press(screen.getByLabelText('About Facts'));
  expect(await screen.findByText('What is known')).toBeOnTheScreen();
});

/**
 * Flattens a widget and all that it holds, parent first. A top section with a header and a badge
 * gives three items; a widget without content gives just itself.
 */
const withContent = (item: WidgetConfig): WidgetConfig[] => [
  item,
  ...(item.content ?? []).flatMap(withContent),
];

test.each([
  ['mei', 'CORE_GROWTH'],
  ['mei', 'BUFFER_PROTECTED'],
  ['mei', 'PLOVA_GUARANTEED_SGD'],
  ['chloe', 'INCOME_PURE_HK'],
])(
  'what the server tells %s about %s uses every widget, and all of it is shown',
  async (id, type) => {
    const backend = createBackend();
    const app = await logIn(backend, id);
    const { body } = await app('PORTFOLIOS_DATA_API', undefined, { query: { types: type } });
    const template: WidgetConfig[] = body[type].template;
    const items = template.flatMap(withContent);
    // Comparing sets works both ways: a type that the server sends but widgets lacks fails, and so
    // does a widget that this template never uses.
    expect(new Set(items.map((item) => item.type))).toEqual(new Set(Object.keys(widgets)));

    // Emptied in place after the login and the request, so the check for no reports at the end
    // covers only the drawing.
    crashReporter.records.length = 0;
    draw(template);
    // Gathers the texts that must appear, with undefined for each one that an item lacks. Of
    // values and links only the labels are taken, as an accordion's answer isn't on the screen
    // until its question is pressed.
    const texts = items.flatMap(({ header, data = {} }) => [
      header?.title,
      data.portfolioName,
      data.text,
      data.label,
      ...(data.badges ?? []),
      ...(data.bulletPoints ?? []),
      ...[...(data.values ?? []), ...(data.links ?? [])].map(({ label }) => label),
    ]);
    await screen.findByTestId(HeaderWidgetTestIds.PORTFOLIO_NAME);
    for (const shown of texts.filter((one) => one !== undefined))
      expect(screen.getAllByText(shown)).not.toHaveLength(0);
    expect(crashReporter.records).toEqual([]);

    // Takes every address in the template, wherever it is nested, from "http" up to the closing
    // quote of its JSON string. match gives null when there is none, hence the empty list.
    const addresses = JSON.stringify(template).match(/http[^"]+/g) ?? [];
    for (const address of addresses)
      expect((await backend.fetch(new Request(address))).status).toBe(200);
  },
);

test('questions open one by one, and stay open when the page is drawn again', async () => {
  draw([
    {
      type: 'TOP_SECTION_WIDGET',
      content: [{ type: 'ACCORDION_WIDGET', data: { values: [fact('Why?', 'Because')] } }],
    },
    { type: 'ACCORDION_WIDGET', data: { values: [fact('When?', 'Soon'), fact('How?', 'Well')] } },
  ]);
  // Emptied so that entry 0 is the event of the next press.
  eventRecord.length = 0;
  fireEvent.press(await screen.findByText('When?'));
  expect(eventRecord[0]?.parameters).toMatchObject({ Label1: 'CORE_GROWTH', Label2: 'When?' });
  // This question belongs to the other accordion, inside the top section. Opening it must leave
  // 'Soon' in view, while 'How?', which nobody pressed, keeps its answer hidden.
  fireEvent.press(screen.getByText('Why?'));
  expect(screen.getByText('Soon')).toBeOnTheScreen();
  expect(screen.getByText('Because')).toBeOnTheScreen();
  expect(screen.queryByText('Well')).toBeNull();
});

test('a document without an address says so at once', async () => {
  draw([
    {
      type: 'DOCUMENT_LIST_WIDGET',
      header: { title: 'Documents' },
      data: { links: [{ label: 'Fact sheet' }] },
    },
  ]);
  fireEvent.press(await screen.findByText('Fact sheet'));
  expect(await screen.findByText('Something went wrong. Please try again.')).toBeOnTheScreen();
});

test('the presentation takes the place of the page, however deep its button stands', async () => {
  const dismiss = jest.fn();
  const button: WidgetConfig = {
    type: 'PRESENTATION_BUTTON_WIDGET',
    data: { label: 'See more', url: 'https://a.sg/1.pdf', documentTitle: 'Core' },
  };
  // Two sections deep, so the dismiss callback has to be handed down through both levels to reach
  // the button.
  draw(
    [{ type: 'TOP_SECTION_WIDGET', content: [{ type: 'TOP_SECTION_WIDGET', content: [button] }] }],
    dismiss,
  );
  fireEvent.press(await screen.findByText('See more'));
  expect(dismiss).toHaveBeenCalledWith(false);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: Routes.WEBVIEW,
    params: { webViewUrl: 'https://a.sg/1.pdf', title: 'Core' },
  });
});
