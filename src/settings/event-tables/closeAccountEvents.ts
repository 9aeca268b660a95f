import type { EventTable } from '@/services/analytics/eventTable';

const load = (action: string, description: string) =>
  ['screen_load', `account_closing_${action}`, [], description] as const;
const click = (action: string, description: string) =>
  ['account_closing_clicks', `account_closing_${action}`, [], description] as const;

export const CLOSE_ACCOUNT_START_EVENTS = {
  SCREEN_LOAD: () => load('what_you_should_know', 'Account closing what you need to know screen'),
  CONTINUE_CLICK: () =>
    click(
      'what_you_should_know_continue_click',
      'Account closing what you need to know continue button',
    ),
  CANCEL_CLICK: () =>
    click(
      'what_you_should_know_cancel_click',
      'Account closing what you need to know cancel button',
    ),
} satisfies EventTable;

export const CLOSE_ACCOUNT_CHECKLIST_EVENTS = {
  SCREEN_LOAD: () => load('declarations', 'Account closing declaring conditions are met screen'),
  MODAL_LOAD: () => load('reconfirm', 'Account closing "are you sure to close account" screen'),
  SCREEN_CONTINUE_CLICK: () =>
    click(
      'declarations_continue_click',
      'Account closing declaring conditions are met continue button',
    ),
  SCREEN_CANCEL_CLICK: () =>
    click(
      'declarations_cancel_click',
      'Account closing declaring conditions are met cancel button',
    ),
  MODAL_CONTINUE_CLICK: () =>
    click(
      'reconfirm_close_account_click',
      'Account closing "are you sure to close account" close account button',
    ),
  MODAL_CANCEL_CLICK: () =>
    click(
      'reconfirm_cancel click',
      'Account closing "are you sure to close account" cancel button',
    ),
} satisfies EventTable;

export const CLOSE_ACCOUNT_REQUESTED_EVENTS = {
  SCREEN_LOAD: () => load('request_received', 'Confirm receiving account closing request screen'),
  CANCEL_CLICK: () =>
    click(
      'request_received_cancel_request_click',
      'Confirm receiving account closing request cancel request button',
    ),
  HOME_CLICK: () =>
    click(
      'request_received_back_home_click',
      'Confirm receiving account closing request back to home button',
    ),
} satisfies EventTable;
