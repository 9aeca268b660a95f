import { useActTranslations } from '@/localisation/context';
import { GreeksSectionsTestIDs as ids } from '@/trade/orders/options/testIds';
import type { OptionDetail } from '@/trade/security/store/records';
import { toDecimal } from '@/utils/decimal';

import { FigureCard } from './FigureCard';

const GREEKS = ['delta', 'gamma', 'vega', 'theta'] as const;

/** The number 0 stands for a greek that wasn't worked out; the text "0" is a real zero. */
const write = (greek: number | string | undefined) =>
  greek ? (toDecimal(greek)?.toFixed(4) ?? '') : '';

export function GreeksSections({ contractDetails }: { contractDetails: OptionDetail | undefined }) {
  const texts = useActTranslations().option_details_modal;
  return (
    <FigureCard
      testIDs={{ card: ids.CONTAINER, row: ids.PILL, label: ids.PILL_TITLE, value: ids.PILL_VALUE }}
      rows={GREEKS.map((name) => [texts[`${name}_text`], write(contractDetails?.greeks?.[name])])}
    />
  );
}
