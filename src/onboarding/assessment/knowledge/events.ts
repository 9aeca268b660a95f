import { type EventTable, numbered } from '@/services/analytics/eventTable';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { selectIsManagedOnboardingCompleted } from '@/store/user/onboardingSelectors';

export const TOOLTIP_EVENTS = {
  degreeOrDiplomaTooltipClick: [
    'onboarding_clicks',
    'investment_knowledge_degree_diploma_tooltip_click',
    [],
    'Investment knowledge Degree or Diploma in Business or Finance Tooltip click',
  ],
  sipTooltipClick: [
    'onboarding_clicks',
    'investment_knowledge_listed_sip_tooltip_click',
    [],
    'Investment knowledge invested in Listed SIP tooltip click',
  ],
} as const satisfies EventTable;

const labelled = (name: string, action: string, description: string) => (origin: string) =>
  [name, action, numbered(origin), description] as const;

export const KNOWLEDGE_EVENTS = {
  SCREEN_LOAD: labelled(
    'screen_load',
    'investment_knowledge_page_two',
    'Investment Knowledge - CAR page 2',
  ),
  ON_SUBMIT: labelled(
    'investment_knowledge_page_clicks',
    'next_click',
    'Investment knowledge page clicks',
  ),
  MODAL_LOAD: labelled('screen_load', 'tr_car_fail_modal', 'CAR fail modal screen load'),
  MODAL_CRITERIA_CLICK: labelled(
    'onboarding_clicks',
    'tr_car_fail_modal_criteria_click',
    'CAR fail modal criteria link click',
  ),
  MODAL_PROCEED_CLICK: labelled(
    'onboarding_clicks',
    'tr_car_fail_modal_proceed_click',
    'CAR fail modal proceed',
  ),
  MODAL_GO_BACK_CLICK: labelled(
    'onboarding_clicks',
    'tr_car_fail_modal_go_back_click',
    'CAR fail modal go back',
  ),
} satisfies EventTable<string>;

/** Logs an event of the two pages, labelled with where the customer stands. */
export function useKnowledgeLog() {
  const origin = useAppSelector(selectIsManagedOnboardingCompleted) ? 'dashboard' : 'onboarding';
  return (event: keyof typeof KNOWLEDGE_EVENTS) => logAnalytics(KNOWLEDGE_EVENTS[event](origin));
}
