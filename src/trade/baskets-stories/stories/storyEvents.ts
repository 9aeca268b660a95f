import { type EventTable, named, numbered } from '@/services/analytics/eventTable';

export const IG_STYLE_STORY_EVENTS = {
  storyClick: (position, title, look) => [
    'homepage_button_clicks',
    'tr_homepage_ig_story_click',
    numbered(position, title, look),
    'User clicking on a IG styled story in homepage',
  ],
  screenLoad: (title, id) => [
    'screen_load',
    'tr_ig_story',
    // The dashboards know them in this order.
    named({ Label2: id, Label1: title }),
    'IG story loaded',
  ],
  screenLoadError: () => ['screen_load', 'tr_ig_story_load_error', [], 'IG story loading error'],
  ctaClicked: (link) => [
    'ig_story_click',
    'tr_ig_story_cta_click',
    numbered(link),
    'User clicking on CTA in IG story',
  ],
} satisfies EventTable;

export const SINGLE_STORY_EVENTS = {
  screenLoad: () => ['screen_load', 'ig_story', [], 'IG story screen load'],
  screenLoadError: () => ['screen_load', 'ig_story_error', [], 'IG story screen load error'],
  ctaClick: (link, id) => [
    'ig_story_clicks',
    'ig_story_cta_click',
    numbered(link, id),
    'IG story cta click',
  ],
} satisfies EventTable;
