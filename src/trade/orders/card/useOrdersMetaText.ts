/*
 * Builds the sentence on when a waiting order goes on, from a text and a time that depend on its
 * status.
 */
import { OrderStatusEnum } from '@/constants/money';
import { useActTranslations } from '@/localisation/context';
import { DATE_FORMAT_INPUT_WITH_TIME } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { useBrokerageDateFormatters } from '@/store/products/useBrokerageDateFormatters';
import type { Order } from '@/store/trade-account/slice';

type Times = Pick<Order, 'status' | 'scheduledAt' | 'tentativeExecutionDateTime'>;

/** When an order that waits goes on. */
export function useOrdersMetaText(
  { status, scheduledAt, tentativeExecutionDateTime }: Times,
  enabled: boolean,
) {
  const texts = useActTranslations().order_card;
  const { getGeoDateString } = useBrokerageDateFormatters();
  // A submitted order waits for its scheduled time, a scheduled one for its tentative execution.
  const waits: Partial<Record<string, [text: string, time?: string]>> = {
    [OrderStatusEnum.SUBMITTED]: [texts.submitted_meta_text, scheduledAt],
    [OrderStatusEnum.SCHEDULED]: [texts.scheduled_meta_text, tentativeExecutionDateTime],
  };
  const [text, time] = waits[status] ?? [];
  // Checked after the hooks, which must run even when disabled. Other statuses have no time and
  // end here too.
  if (!enabled || !time) return undefined;
  return interpolate(text, { time: getGeoDateString(time, DATE_FORMAT_INPUT_WITH_TIME) });
}
