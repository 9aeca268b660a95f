import { FlowId } from '@/constants/onboardingFlowIds';
import type { CommonInfo, KycStepPatch } from '@/store/user/records';

import type { Step } from './flow';
import { type Documents, hasSigned, type Progress, type Proof, reopen } from './progress';

const PROOFS: readonly Proof[] = ['identity', 'residential'];

/** The steps that ask for a proof. */
export const ASKING: Record<Proof, readonly Step[]> = {
  identity: ['identityInformation', 'documentUpload'],
  residential: ['addressInformation', 'documentUpload'],
};

const inUse = (documents: Partial<Documents>, proof: Proof) =>
  documents[proof]?.some(({ deleted }) => !deleted) ?? false;

/** The proofs that a change brings. */
export const proofsIn = ({ documents = {} }: KycStepPatch) =>
  PROOFS.filter((proof) => inUse(documents, proof));

function putOffIn(progress: Progress, sent: KycStepPatch): readonly Proof[] {
  if (sent.identityDocumentsReceived === false) return ['identity'];
  if (sent.residentialDocumentsReceived === false) return ['residential'];
  // The step for both says "later" by bringing nothing. Behind the contract, what was asked for stays asked for.
  const isBare = sent.currentStep === 'documentUpload' && proofsIn(sent).length === 0;
  return !hasSigned(progress) && (isBare || sent.documentsReceived === false) ? PROOFS : [];
}

/** A file that is sent again replaces its record; one that is superseded stays in the list, marked. */
export function withSent({ documents }: Progress, sent: KycStepPatch, proof: Proof) {
  const news = sent.documents?.[proof] ?? [];
  return [...documents[proof].filter(({ url }) => !news.some((one) => one.url === url)), ...news];
}

/** What is outdated gives way to what comes now, or is asked for anew. */
export function saveDocuments(
  progress: Progress,
  sent: KycStepPatch,
  outdated: readonly Proof[] = [],
): void {
  const { documents, owed } = progress;
  const former = PROOFS.filter((proof) => inUse(documents, proof));
  for (const proof of outdated)
    documents[proof] = documents[proof].map((record) => ({ ...record, deleted: true }));
  for (const proof of PROOFS) documents[proof] = withSent(progress, sent, proof);
  for (const proof of outdated)
    if (former.includes(proof) && !inUse(documents, proof)) reopen(progress, ...ASKING[proof]);

  const brought = proofsIn(sent);
  // There an identity document may show the address as well. Where photos are asked for, it only takes the address.
  const isComplete = sent.currentStep === 'documentUpload' && brought.includes('identity');
  // What is taken back is missing like what was put off.
  const lacking = [...putOffIn(progress, sent), ...former].filter(
    (proof) => !inUse(documents, proof),
  );
  progress.owed = isComplete
    ? []
    : PROOFS.filter(
        (proof) => lacking.includes(proof) || (owed.includes(proof) && !brought.includes(proof)),
      );

  const refused = progress.objection === 'residence' ? 'residential' : 'identity';
  const isAnswered = brought.includes(refused);
  if (isAnswered || (progress.objection === 'details' && sent.documentsReceived))
    progress.objection = undefined;
}

/** In Hong Kong the photos come after the contract. */
export const awaitsPhotos = ({ signed, done: { managed = [] } }: Progress) =>
  signed.includes(FlowId.HK_WEALTH_NEW_USER) && !managed.includes('identityVerification');

/** What is put off is only asked for again once the contract is signed. */
export const documentState = (
  progress: Progress,
): Pick<CommonInfo, 'documentStatus' | 'postKycFlowStatus'> => ({
  documentStatus: {
    residencyProofUploaded: !progress.owed.includes('residential'),
    postKycDocStatus: { residencyProofReUploadRequired: progress.objection === 'residence' },
  },
  postKycFlowStatus: {
    showUploadDocuments:
      awaitsPhotos(progress) || (progress.owed.length > 0 && hasSigned(progress)),
    showEditDocuments: progress.objection === 'details',
    kycDocuments: { showUploadAgain: progress.objection === 'documents' },
  },
});
