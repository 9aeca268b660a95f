import { ParsedOrderTypeEnum, TimeInForceEnum } from '@/constants/money';
import { type AssetClass, DERIVATIVE, type ExchangeEnum } from '@/constants/trade';
import { FormField } from '@/forms-charts/form/FormField';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useMarketTimes } from '@/trade/orders/entry/useMarketTimes';
import { ToggleButton } from '@/ui/controls/ToggleButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import type { OrderFormValues } from './orderForm';
import { SettingRow } from './SettingRow';

type Labels = Record<'gtd_label' | 'gtc_label', string>;

interface Offer {
  /** In place of both. */
  options?: readonly { label: string; value: TimeInForceEnum }[];
}

const gtd = (texts: Labels) => ({ label: texts.gtd_label, value: TimeInForceEnum.GTD });
const gtc = (texts: Labels) => ({ label: texts.gtc_label, value: TimeInForceEnum.GTC });

/** An order for an option ends with the day; one for an odd lot stays until it is cancelled. */
export function getTimeInForceProps(
  { parsedOrderType }: Pick<OrderFormValues, 'parsedOrderType'>,
  assetClass: AssetClass | undefined,
  texts: Labels,
): Offer {
  if (assetClass === DERIVATIVE) return { options: [gtd(texts)] };
  return parsedOrderType === ParsedOrderTypeEnum.ODD_LOT_LIMIT ? { options: [gtc(texts)] } : {};
}

/** How long an order waits for its price. */
export const TimeInForceField = (props: Offer & { name: string; exchange: ExchangeEnum }) => (
  <FormField {...props} component={TimeInForceInput} />
);

interface TimeInForceInputProps extends Offer {
  value: TimeInForceEnum;
  onChange: (value: TimeInForceEnum) => void;
  /** Whose trading day counts. */
  exchange: ExchangeEnum;
}

function TimeInForceInput({ value, onChange, options, exchange }: TimeInForceInputProps) {
  const { colors } = useTheme();
  const texts = useActTranslations().trade_screen;
  const times = useMarketTimes(exchange);
  const info =
    value === TimeInForceEnum.GTC
      ? texts.gtc_info_text
      : times && interpolate(texts.gtd_info_text, { time: times.closing });
  return (
    <>
      <SettingRow label={texts.time_in_force_field_label}>
        <ToggleButton
          aria-label={texts.time_in_force_field_label}
          value={value}
          options={options ?? [gtd(texts), gtc(texts)]}
          containerStyle={{ backgroundColor: colors.B06 }}
          onChange={onChange}
        />
      </SettingRow>
      {info && (
        <ZUITextView variant="Caption1-Reg" color="B03">
          {info}
        </ZUITextView>
      )}
    </>
  );
}
