/*
 * Builds the analytics entries of the peer picks screen as tuples of four: event name, action,
 * list of values, and a page or label. Callers pass plain values, and the functions turn counts
 * and flags into texts.
 */
import { type EventTable, numbered } from '@/services/analytics/eventTable';

const CLICKS = 'peerpicks_button_clicks';
const PAGE = 'Peer Picks page';

export const PEER_PICKS_EVENTS = {
  screenLoad: (category: string, count: number, held: number) => [
    'screen_load',
    'tr_peerpicks',
    numbered(category, String(count), String(held)),
    PAGE,
  ],
  categoryButtonClick: (category: string, count: number, held: number) => [
    CLICKS,
    'tr_peerpicks_collection_click',
    numbered(category, String(count), String(held)),
    'Collection click',
  ],
  // A value of 12 for a held share is sent as "12%" and "holdings".
  bubbleClick: (symbol: string, value: number, isInHoldings: boolean) => [
    CLICKS,
    'tr_peerpicks_bubble_click',
    numbered(symbol, `${value}%`, isInHoldings ? 'holdings' : 'new'),
    PAGE,
  ],
  myHoldingsClick: () => [CLICKS, 'tr_peerpicks_show_my_holdings_click', [], PAGE],
  howThisWorksClick: () => [CLICKS, 'tr_peerpicks_how_this_works_click', [], PAGE],
} satisfies EventTable<never>;
