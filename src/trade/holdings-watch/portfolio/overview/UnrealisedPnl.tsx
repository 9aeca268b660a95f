import { useLivePortfolioData } from '@/store/prices/useLivePortfolioData';

import { MovementFigure } from './MovementFigure';

/** Of all holdings at live prices. By itself, so that a tick redraws nothing around it. */
export function UnrealisedPnl({ currency, testID }: { currency: string; testID?: string }) {
  const { overallReturn } = useLivePortfolioData({ reportingCurrency: currency });
  return <MovementFigure value={overallReturn} currency={currency} testID={testID} />;
}
