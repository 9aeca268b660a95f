import { type EventTable, numbered } from '@/services/analytics/eventTable';

const unableToProceed = (action: string) => (portfolioType: string) =>
  [
    'unable_to_proceed_page_clicks',
    action,
    numbered(portfolioType),
    'Unable to proceed page clicks',
  ] as const;

export const RISK_EVENTS = {
  SCREEN_LOAD: ['screen_load', 'risk_preference', [], 'Risk preference screen load'],
  NEXT_CLICK: (portfolioType, level) => [
    'risk_preference_page_clicks',
    'next_click',
    numbered(portfolioType, level),
    'Risk preference page clicks',
  ],
  NO_RISK_BACK_CLICK: unableToProceed('back_button_click'),
  NO_RISK_EMAIL_CLICK: unableToProceed('email_click'),
} satisfies EventTable<string>;
