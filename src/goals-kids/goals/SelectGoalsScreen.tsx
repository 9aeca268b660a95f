/*
 * Puts the choice of a goal under a bar with a way back and a translated title; it reads nothing
 * from the route.
 */
import { useActTranslations } from '@/localisation/context';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { SelectGoalsContainer } from './set-up/SelectGoalsContainer';

export function SelectGoalsScreen() {
  const { header } = useActTranslations().select_goals_screen;
  return (
    <AnimatedBarWrapper showBackButton product={null} title={header}>
      <SelectGoalsContainer />
    </AnimatedBarWrapper>
  );
}
