import { type EventTable, numbered } from '@/services/analytics/eventTable';

const event = (
  category: string,
  action: string,
  description: string,
  ...labels: (string | undefined)[]
) => [category, action, numbered(...labels), description, `${description} successfully`] as const;
const click = (action: string, description: string) =>
  event('accredited_investor_clicks', action, description);
const settingsClick = (action: string, outcome: string) =>
  [
    'account_settings_button_clicks',
    action,
    numbered('success'),
    'Account settings clicks',
    outcome,
  ] as const;

export const ACCREDITED_EVENTS = {
  scheduleClick: () => settingsClick('schedule_call_click', 'Schedule call clicked successfully'),
  learnMoreClick: () => settingsClick('learn_more_click', 'Learn more clicked successfully'),
  screenLoadAI: (standing?: string) =>
    event('screen_load', 'accredited_investors', 'accredited investors screen viewed', standing),
  contactUsCallAI: () =>
    click('connect_to_advisor_click', 'click on connect to advisory during document review stage'),
  addPortfolioAI: () => click('explore_click', 'click on explore cta to view AI funds'),
  selectQualificationOptionAI: () =>
    click('qualification_criteria_selected', 'qualification criteria selected'),
  uploadDocClickAI: () =>
    click('upload_docs_click', 'documents upload clicked for accredited investor qualification'),
  submitDocClickAI: () =>
    click('submit_click', 'documents uploaded and submitted for accredited investor qualification'),
  accreditedInvestorClickAI: () =>
    event(
      'settings_clicks',
      'accredited_investors',
      'accredited investors clicked in manage account section in menu',
    ),
} satisfies EventTable<string>;
