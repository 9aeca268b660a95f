import { type EventTable, numbered } from '@/services/analytics/eventTable';

export const CAROUSEL_EVENTS = {
  cardClick: (id: string) => [
    'ra_intro_portfolio_view_portfolio_clicks',
    'carousel_card_click',
    numbered(id),
    'Carousel card click',
  ],
} satisfies EventTable<string>;
