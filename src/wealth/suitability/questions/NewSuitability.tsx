/*
 * Connects the questions to their route: useContinuation turns the route's parameters into the
 * step that the container takes once the answers are saved.
 */
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { NextFooter } from '@/wealth/create/recommender/NextFooter';

import { NewSuitabilityContainer } from './NewSuitabilityContainer';
import { useContinuation } from './useContinuation';

/** The questions for a customer who adds a portfolio. */
export function NewSuitability() {
  const goOn = useContinuation(useParams(Routes.NEW_SUITABILITY));
  return <NewSuitabilityContainer theme="dark" footer={NextFooter} navigateToNextScreen={goOn} />;
}
