import { RadioWithTooltip } from '@/forms-charts/form/RadioWithTooltip';
import type { Question } from '@/onboarding/assessment/knowledge/questions/question';
import { getColor } from '@/ui/theme/appTheme';

/** The same questions with the older design's control. */
export const inOlderLook = (questions: readonly Question[]): Question[] =>
  questions.map((question) => ({
    ...question,
    component: RadioWithTooltip,
    selectedCircleColor: getColor('BT.5'),
    circleColor: getColor('BT.5'),
  }));
