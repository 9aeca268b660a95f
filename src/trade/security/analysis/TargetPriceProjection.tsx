import { HoldingChangeText } from '@/forms-charts/graph/HoldingChangeText';
import { getCurrencySymbol } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';

import { FigureRow } from './FigureRow';

interface TargetPriceProjectionProps {
  currency?: string;
  current?: number;
  target: number;
}

/** How far the price would have to move to reach the target. */
export function TargetPriceProjection({ currency, current, target }: TargetPriceProjectionProps) {
  const texts = useActTranslations().stock_details_screen.estimated_price_section;
  if (!current || !target) return null;
  const change = target - current;
  return (
    <>
      <ZUIDivider />
      <FigureRow label={texts.to_target_text}>
        <HoldingChangeText
          change={change}
          changePercent={(100 * change) / current}
          currencySymbol={getCurrencySymbol(currency)}
          textVariant="Caption1-Semi"
          hasBackground
        />
      </FigureRow>
    </>
  );
}
