import { OptionTypeEnum } from '@/constants/trade';
import { renderPriceValue } from '@/localisation/amounts';
import {
  format,
  OPTION_EXPIRY_DATE_FORMAT,
  OPTION_SHORT_EXPIRY_DATE_FORMAT,
} from '@/localisation/dates';

interface Contract {
  strikePrice: number | string;
  expirationDate: string;
  type: OptionTypeEnum;
}

/** The market's words, the same in every language. */
export const TYPE_WORDS = { [OptionTypeEnum.CALL]: 'Call', [OptionTypeEnum.PUT]: 'Put' };

/** "240.00 Call" */
export const getStrikeAndType = ({ strikePrice, type }: Contract) =>
  `${renderPriceValue(Number(strikePrice))} ${TYPE_WORDS[type]}`;

/** "AAPL • 240.00 Call • 20 Mar 2026", or on two lines without the bullets. */
export function getContractName(
  contract: Contract & { underlyingTicker: string },
  breakTitle = false,
) {
  const { underlyingTicker } = contract;
  const terms = getStrikeAndType(contract);
  const expiry = format(contract.expirationDate, OPTION_EXPIRY_DATE_FORMAT);
  return breakTitle
    ? `${underlyingTicker} ${terms}\n${expiry}`
    : `${underlyingTicker} • ${terms} • ${expiry}`;
}

/** "240.00 Call • 20 Mar '26" */
export const getShortContractName = (contract: Contract) =>
  `${getStrikeAndType(contract)} • ${format(contract.expirationDate, OPTION_SHORT_EXPIRY_DATE_FORMAT)}`;
