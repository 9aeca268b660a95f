import { useTranslations } from '@/localisation/context';
import { NoRiskDrawing } from '@/wealth/create/recommender/drawings';

import { type NoticeProps, QuizNotice } from './QuizNotice';

/** Where the quiz stops for somebody who accepts no loss. */
export function NoRisk(props: NoticeProps) {
  const { back_cta, ...words } = useTranslations().recommender_quiz.no_risk;
  return <QuizNotice {...props} {...words} picture={<NoRiskDrawing />} cta={back_cta} />;
}
