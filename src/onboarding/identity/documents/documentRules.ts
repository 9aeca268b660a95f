import { AU_ID_TYPE, RESIDENTIAL_STATUS } from '@/constants/onboarding';
import type { FormValues } from '@/forms-charts/form/criteria';
import {
  buildDocumentsPayload,
  isDocument,
  type KycDocument,
  type KycDocuments,
} from '@/onboarding/identity/upload/kycDocuments';
import type { UserDetails } from '@/store/user/records';

export const ID_DOCUMENT_TYPE_BY_STATUS: Partial<Record<string, { type: string; label: string }>> =
  {
    [RESIDENTIAL_STATUS.CITIZEN]: { type: 'NRIC', label: 'NRIC' },
    [RESIDENTIAL_STATUS.PERMANENT_RESIDENT]: { type: 'NRIC', label: 'NRIC' },
    [RESIDENTIAL_STATUS.FOREIGN_RESIDENT]: { type: 'FINPASS', label: 'FIN Pass' },
    [RESIDENTIAL_STATUS.FOREIGN_RESIDENT_OUTSIDE]: { type: 'PASSPORT', label: 'Passport' },
  };

/** Only the identity card shows an address: a tick that is left over from another status proves nothing. */
export const isAddressConfirmed = ({
  residentialStatus = '',
  confirmResidentialAddress = false,
}: UserDetails) =>
  confirmResidentialAddress && ID_DOCUMENT_TYPE_BY_STATUS[residentialStatus]?.type === 'NRIC';

/** The status may have changed since the upload, and an identity card is no passport. */
export function isOfOtherStatus({ type }: Pick<KycDocument, 'type'>, status: unknown): boolean {
  const wanted = ID_DOCUMENT_TYPE_BY_STATUS[String(status)]?.type;
  return Boolean(wanted && type) && type !== wanted;
}

/** Empties Singapore's fields whose documents belong to another status. */
export const dropOtherDocuments = (values: FormValues, status: unknown): FormValues =>
  Object.fromEntries(
    ['frontUpload', 'backUpload'].flatMap((name) => {
      const value = values[name];
      return isDocument(value) && isOfOtherStatus(value.data, status) ? [[name, null]] : [];
    }),
  );

/** False counts as an answer. */
const isEmpty = (value: unknown) => (value ?? '') === '';

/** The tick stands in for the proof of residence, which is asked for again once the tick is gone. */
function withoutConfirmation({ confirmResidentialAddress, ...values }: FormValues): FormValues {
  if (confirmResidentialAddress === undefined) return values;
  const { residentialUpload = null, ...others } = values;
  return confirmResidentialAddress ? others : { ...others, residentialUpload };
}

function lacksAny(values: FormValues, optional?: string) {
  const spared = values.idProof === AU_ID_TYPE.PASSPORT ? 'backUploadId' : optional;
  return Object.entries(withoutConfirmation(values)).some(
    ([name, value]) => name !== spared && isEmpty(value),
  );
}

/** Whether something is missing. Only the older form insists on the back of the document. */
export const isInvalid = {
  newer: (values: FormValues) => lacksAny(values, 'backUpload'),
  older: (values: FormValues) => lacksAny(values),
};

/** Ticks and the kind of identity document don't count. */
export const isNothingGiven = ({ idProof: _, ...values }: FormValues) =>
  Object.values(values).every((value) => isEmpty(value) || typeof value === 'boolean');

/** The values that follow a changed one. */
export function getFollowingValues(name: string, values: FormValues): FormValues {
  const { confirmResidentialAddress, addressProof, residentialUpload: proof } = values;
  if (name === 'confirmResidentialAddress')
    return { isResidencyChecked: confirmResidentialAddress };
  if (name === 'idProof') return { frontUploadId: '', backUploadId: '' };
  if (name !== 'addressProof') return {};
  if ('addressUpload' in values) return { addressUpload: '' };
  // Hong Kong keeps the file, which is then of the kind that was chosen last.
  return isDocument(proof)
    ? { residentialUpload: { ...proof, data: { ...proof.data, type: addressProof } } }
    : {};
}

/** The `documents` of an update, from the values of a document form. */
export const getDocumentsOf = (values: FormValues, stored?: KycDocuments) =>
  buildDocumentsPayload(Object.values(values), stored);

/** The stored values. Only those of them that are empty take the government's. */
export const fillGaps = (stored: object, government: object = {}): FormValues =>
  Object.fromEntries(
    Object.entries(stored).map(([name, value]: [string, unknown]) => [
      name,
      isEmpty(value) ? (Reflect.get(government, name) ?? value) : value,
    ]),
  );

export const trimmed = (value: unknown) => (typeof value === 'string' ? value.trim() : undefined);
