import type { Country } from '@/constants/countries';
import { getBrokerageDate } from '@/localisation/dates';
import dayjs from '@/utils/dayjs';

const [SUNDAY, FRIDAY, SATURDAY] = [0, 5, 6];

/** The day on which a quick transfer is through that is asked for now: business days end at `deadline`. */
export function quickTransferDay(now: number, region: Country, deadline: string) {
  const local = getBrokerageDate(now, region);
  const end = dayjs(deadline, 'h:mm a');
  const isWeekend = [SUNDAY, SATURDAY].includes(local.day());
  const isLate = local.hour() * 60 + local.minute() >= end.hour() * 60 + end.minute();
  if (!isWeekend && !isLate) return 'today';
  return [FRIDAY, SATURDAY].includes(local.day()) ? 'monday' : 'tomorrow';
}
