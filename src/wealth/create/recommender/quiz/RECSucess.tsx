/*
 * Fills the quiz notice with the success texts and drawing, which win over props of the same name
 * from the caller.
 */
import { useTranslations } from '@/localisation/context';
import { SuccessDrawing } from '@/wealth/create/recommender/drawings';

import { type NoticeProps, QuizNotice } from './QuizNotice';

/** Between the last answer and the recommendation. */
export function RECSucess(props: NoticeProps) {
  const { results_cta, ...words } = useTranslations().recommender_quiz.success;
  return <QuizNotice {...props} {...words} picture={<SuccessDrawing />} cta={results_cta} />;
}
