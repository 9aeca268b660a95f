/*
 * Breaks the net invested figure down into shares and, where options are enabled, options. Both
 * amounts arrive formatted, and DetailModal does the drawing.
 */
import { createIcon } from '@/forms-charts/icons/createIcon';
import { GraphUp } from '@/forms-charts/icons/GraphUp';
import { useActTranslations } from '@/localisation/context';
import { useOptionsEnabled } from '@/trade/holdings-watch/useOptionsEnabled';

import { DetailModal, type SheetProps } from './DetailModal';

const Candlesticks = createIcon(
  'M6 2H8V6H11V16H8V20H6V16H3V6H6ZM16 5H18V10H21V18H18V22H16V18H13V10H16Z',
);

interface NetInvestedDetailModalProps extends SheetProps {
  equityValue: string;
  optionsValue: string;
}

export function NetInvestedDetailModal({
  equityValue,
  optionsValue,
  ...sheet
}: NetInvestedDetailModalProps) {
  const texts = useActTranslations().portfolio_screen.net_invested_detail_modal;
  // The caller passes the options amount in either case; this flag alone decides whether it is
  // shown.
  const hasOptions = useOptionsEnabled();
  const equity = {
    label: texts.equity_label,
    description: texts.equity_description,
    value: equityValue,
    icon: GraphUp,
  };
  const options = {
    label: texts.options_label,
    description: texts.options_description,
    value: optionsValue,
    icon: Candlesticks,
  };
  // Shares come first. With options off the list has one item, so DetailModal draws no divider.
  return (
    <DetailModal
      {...sheet}
      title={texts.title_text}
      items={hasOptions ? [equity, options] : [equity]}
    />
  );
}
