import type { EtfRecord, EtfTraits } from './records';

type WithDetails = Pick<EtfRecord, 'details'>;

/** Only the ETFs of themes and custom mixes have them. */
export const getEtfTraits = ({ details }: WithDetails): EtfTraits | undefined =>
  Array.isArray(details) ? undefined : details;

/** What the funds of all other portfolios say instead. */
export const getEtfDescription = ({ details }: WithDetails): string | undefined =>
  Array.isArray(details) ? details[0]?.text : undefined;
