/*
 * Builds the analytics tuples for the promo page. Entries are functions, so a tuple is made when
 * the event is logged.
 */
import type { EventTable } from '@/services/analytics/eventTable';

/**
 * Clicks share the first element and an empty third one; as const keeps this a fixed tuple instead
 * of a loose array.
 */
const click = (action: string, description: string) =>
  ['kyc_activation_clicks', action, [], description] as const;

export const MARKETING_PROMO_EVENTS = {
  discoverMoreClick: () =>
    click(
      'tr_kyc_activation_banner_discover_more_click',
      'KYC Activation: Banner "Discover more" click',
    ),
  // Written out in full because its first element differs from that of the clicks.
  screenLoad: () =>
    [
      'screen_load',
      'tr_kyc_activation_heres_$5_buy_first_stock',
      [],
      "KYC Activation: Here's $5 screen",
    ] as const,
  stockCardClick: () =>
    click('tr_kyc_activation_stock_card_click', 'KYC Activation: stock card click'),
  firstTimeInvestingCardClick: () =>
    click(
      'tr_kyc_activation_first_time_investing_card_click',
      'KYC Activation: "First time investing?" card',
    ),
  closeButtonClick: () => click('tr_kyc_activation_x_click', "KYC Activation: 'x' click"),
} satisfies EventTable<string>;
