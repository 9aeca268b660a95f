import { OptionTypeEnum } from '@/constants/trade';
import { renderPriceValue } from '@/localisation/amounts';
import { format, OPTION_SHORT_EXPIRY_DATE_FORMAT } from '@/localisation/dates';

interface Contract {
  strikePrice: number | string;
  expirationDate: string;
  type: OptionTypeEnum;
}

/** The market's words, the same in every language. */
const words = { [OptionTypeEnum.CALL]: 'Call', [OptionTypeEnum.PUT]: 'Put' };

/** "240.00 Call • 20 Mar '26" */
export const getShortContractName = ({ strikePrice, expirationDate, type }: Contract) =>
  `${renderPriceValue(Number(strikePrice))} ${words[type]} • ${format(expirationDate, OPTION_SHORT_EXPIRY_DATE_FORMAT)}`;
