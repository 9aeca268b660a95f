import type { Country } from '@/constants/countries';
import { TRANSLATION_REGEXP } from '@/constants/markup';
import { OrderStatusMessageType } from '@/constants/trade';
import { COMMON_FULL_DATE_FORMAT, getBrokerageDateString } from '@/localisation/dates';

interface StatusMessage {
  type: OrderStatusMessageType;
  message: string;
  messageTitle?: string;
  messageParams?: Partial<Record<string, string>>;
}

/** Only these are dates: `Date` would also read one out of "100" units. */
const ISO_DATE = /^\d{4}-\d\d-\d\d(?:T\d\d:\d\d|$)/;

/** The text is the server's, so a placeholder without a value is left out and throws nothing. */
const fill = ({ message, messageParams }: StatusMessage, country: Country) =>
  message
    .replace(TRANSLATION_REGEXP, (_, name: string) => {
      const value = messageParams?.[name] ?? '';
      const isDate = ISO_DATE.test(value) && !Number.isNaN(Date.parse(value));
      return isDate ? getBrokerageDateString(value, country, COMMON_FULL_DATE_FORMAT) : value;
    })
    .replace(/ +(?= |[.,](?!\d))/g, '')
    .trim();

/** What the brokerage has to say about an order: its first note and its first error. */
export function getOrderStatusMessages(
  messages: readonly StatusMessage[] | undefined,
  country: Country,
) {
  const info = messages?.find(({ type }) => type === OrderStatusMessageType.INFO);
  const error = messages?.find(({ type }) => type === OrderStatusMessageType.ERROR);
  return {
    infoMessage: info ? fill(info, country) : null,
    infoMessageTitle: info?.messageTitle ?? null,
    errorMessage: error ? fill(error, country) : null,
  };
}
