import { EMAIL_FORMAT } from '@/constants/patterns';

/** A stretch of plain text, or an address that can be written to. */
export interface Piece {
  text: string;
  isEmail: boolean;
}

/** Finds the email addresses of a text, also the one before its full stop. */
export function splitAtEmails(text: string): Piece[] {
  const pieces: Piece[] = [];
  const add = (piece: string) => {
    const last = pieces.at(-1);
    if (last && !last.isEmail) last.text += piece;
    else pieces.push({ text: piece, isEmail: false });
  };
  for (const word of text.split(' ')) {
    const address = [word, word.replace(/\.$/, '')].find((one) => EMAIL_FORMAT.test(one));
    if (address) pieces.push({ text: address, isEmail: true });
    add(`${word.slice(address?.length ?? 0)} `);
  }
  return pieces;
}
