import { type EventTable, numbered } from '@/services/analytics/eventTable';

const CLICKS = 'funds_transfer_clicks';

export const ACT_MANAGE_FUNDS_EVENTS = {
  screenLoad: () => ['screen_load', 'tr_my_funds', numbered('success'), 'Fund transfer page'],
  buyingPowerTooltipClick: () => [
    CLICKS,
    'tr_buying_power_tooltip_click',
    numbered('fund_transfer_page'),
    'Buying power tooltip click',
  ],
  addFundsClick: () => [
    CLICKS,
    'tr_funds_transfer_add_funds_button_click',
    undefined,
    'Add funds button click',
  ],
  convertCurrencyClick: () => [
    CLICKS,
    'tr_funds_transfer_convert_currency_button_click',
    undefined,
    'Convert currency button click',
  ],
  withdrawFundsClick: () => [
    CLICKS,
    'tr_funds_transfer_withdraw_funds_button_click',
    undefined,
    'Withdraw funds button click',
  ],
  transferHistoryClick: () => [
    CLICKS,
    'tr_funds_transfer_transfer_history_button_click',
    undefined,
    'Transfer history button click',
  ],
  conversionHistoryClick: () => [
    CLICKS,
    'tr_funds_transfer_conversion_history_button_click',
    numbered('tr_my_funds'),
    'Conversion history button click',
  ],
} satisfies EventTable<string>;
