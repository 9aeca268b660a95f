import { Selection } from './Selection';
import type { SelectionProps } from './selection.types';
import { SuitableList } from './SuitableList';

/** The onboarding's step on which a portfolio that suits takes an unsuitable one's place. */
export function SelectSuitablePortfolio(step: SelectionProps) {
  return <Selection {...step} design="newer" list={SuitableList} />;
}
