import { fireEvent, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import type { ContentWidget } from '@/content/store/slice';
import { crashReporter } from '@/platform/crashReporter';
import { eventRecord } from '@/platform/marketing';
import { makeStore } from '@/store/makeStore';
import { expectConsoleError } from '@/testing/consoleErrors';
import { renderScreen } from '@/testing/renderScreen';

import { MirelComponent } from './MirelComponent';

const row = (title: string, more: Partial<ContentWidget> = {}): ContentWidget => ({
  type: 'ARTICLE_INTRO_LIST_WIDGET',
  data: { title },
  navigation: { url: '/dashboard/guides/1/2' },
  ...more,
});

function draw(...widgets: ContentWidget[]) {
  const Page = () => (
    <View>
      {widgets.map((widget, index) => (
        <MirelComponent key={index} data={widget} />
      ))}
    </View>
  );
  renderScreen(makeStore(), Page);
}

test('what is unknown or broken is left out, the rest of the page is not', async () => {
  // React tells of each error that a boundary catches.
  expectConsoleError('The above error occurred in');
  const wrongText = { heading: { en: 'An object' } } as unknown as ContentWidget['data'];
  draw(
    row('First'),
    { type: 'TIMELINE_WIDGET' },
    { type: 'toString' },
    { type: 'CAROUSEL_WIDGET' },
    { type: 'CONTENT_INTRO_WIDGET' },
    { type: 'ARTICLE_INTRO_LIST_WIDGET', data: wrongText },
    { type: 'CARD_WIDGET', content: [{ type: 'SECTION_WIDGET' }, row('Inside')] },
    row('Last'),
  );
  await screen.findByText('First');
  expect(screen.getByText('Inside')).toBeOnTheScreen();
  expect(screen.getByText('Last')).toBeOnTheScreen();
  expect(crashReporter.records.at(-1)).toMatchObject({
    kind: 'exception',
    extra: { widget: 'ARTICLE_INTRO_LIST_WIDGET' },
  });
});

test('a video that was live once is drawn as an event, at the phone’s own time, and stays a video for everybody else', async () => {
  const video = row('Ask us anything', {
    type: 'VIDEO_INTRO_LIST_WIDGET',
    variant: 1,
    data: { title: 'Ask us anything', action: 'Watch', date: '2026-03-04T11:00:00Z' },
  });
  draw(video);
  expect(await screen.findByText('Watch')).toBeOnTheScreen();
  const clock = new Date('2026-03-04T11:00:00Z').toTimeString().slice(0, 5);
  expect(screen.getByText(clock)).toBeOnTheScreen();
  expect(video.type).toBe('VIDEO_INTRO_LIST_WIDGET');
});

test('a link that is no path of the app is logged, followed nowhere and reported', async () => {
  const card: ContentWidget = {
    type: 'CONTENT_INTRO_WIDGET',
    data: { heading: 'Q&amp;A', progress: { done: 2, total: 5, text: '2 of 5' } },
    navigation: { url: 'https://evil.example/?token=1' },
  };
  draw(card);
  eventRecord.length = 0;
  fireEvent.press(await screen.findByText('Q&A'));
  expect(eventRecord[0]).toMatchObject({
    name: 'guides_tab_button_clicks',
    parameters: { Action: 'research_guide_card_click', Label1: '2/5' },
  });
  expect(crashReporter.records.at(-1)?.text).toBe(
    'ERROR LinkView navigation failed, url: https://evil.example/?token=*',
  );
});
