import * as flags from 'country-flag-icons/string/3x2';
import { SvgXml } from 'react-native-svg';

/** Country lists also say UK. */
const drawings: Readonly<Partial<Record<string, string>>> = { ...flags, UK: flags.GB };

/** Comes with every flag there is: use `CountryFlag`, which loads it when it is needed. */
export default function FlagDrawing({ code }: { code: string }) {
  const drawing = drawings[code.toUpperCase()];
  return drawing ? <SvgXml xml={drawing} width="100%" height="100%" /> : null;
}
