import type { EgiroBankAccount } from '@/funding/recurring/store/egiroSlice';

const SHOWN_DIGITS = 4;
const UNKNOWN_NUMBER = 'XXXXXXXXX';

export const maskedAccountNumber = (text: string | undefined, mask = 'X') =>
  text && text.slice(-SHOWN_DIGITS).padStart(text.length, mask);

/** @public */
export const formatChar = (text = '', maxLength = 15) =>
  text.length > maxLength ? `${text.slice(0, maxLength)}...` : text;

/** "DBS Bank ******4567" */
export const getEgiroAccountTitle = ({ bankName, bankAccountNumber }: EgiroBankAccount) =>
  `${bankName} ${maskedAccountNumber(bankAccountNumber, '*') || UNKNOWN_NUMBER}`;

export const getEgiroBankIcon = (
  logos: Partial<Record<string, { logoUrl?: string }>>,
  { logoKey }: Pick<EgiroBankAccount, 'logoKey'>,
) => logos[logoKey]?.logoUrl || logos.OTHER?.logoUrl;
