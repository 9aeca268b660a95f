/*
 * Builds the patches that the contract steps send, without sending anything. All of them start
 * from `SIGNATURE`; the brokerage's is a constant, while the others depend on the customer.
 */
import { ACCEPT_CONTRACT_VERSION } from '@/constants/onboarding';
import { StepKeys } from '@/constants/stepKeys';
import { isUsEntry, isUsPerson, US_ENTRY } from '@/constants/usPerson';
import type { FinancialAssessment, KycStepPatch, UserDetails } from '@/store/user/records';

// What each contract step sends.

const SIGNATURE = {
  currentStep: StepKeys.CONTRACT_SIGNED,
  contractualInfoSigned: true,
  contractualInfoSignedVersion: ACCEPT_CONTRACT_VERSION,
} satisfies KycStepPatch;

export const TRADE_SIGNATURE: KycStepPatch = { ...SIGNATURE, npsChecked: true };

/**
 * The version matches the form that `getManagedContracts` shows: 9 with the W-9, 8 with the
 * W-8BEN.
 */
export const getSignature = (details?: UserDetails): KycStepPatch => ({
  ...SIGNATURE,
  wBenVersion: isUsPerson(details) ? 9 : 8,
});

/** The common onboarding makes two declarations with its signature. What other steps were told stays as it is. */
export function getSignatureWithDeclarations(
  details?: UserDetails,
  assessment?: FinancialAssessment,
): KycStepPatch {
  const residencies = details?.taxInformation ?? [];
  // A US entry settles the matter even when its answer is no, which keeps it from being added
  // twice. Otherwise `US_ENTRY` goes in front: `[Singapore]` becomes `[US, Singapore]`, and an
  // empty list becomes `[US]`.
  const isUsSettled = isUsPerson(details) || residencies.some(isUsEntry);
  const declared = assessment?.regulatoryInformation;
  return {
    ...getSignature(details),
    userDetails: { taxInformation: isUsSettled ? residencies : [US_ENTRY, ...residencies] },
    financialAssessment: {
      ...assessment,
      regulatoryInformation: {
        ...declared,
        affiliatedWithStockExchange: declared?.affiliatedWithStockExchange ?? false,
        isRelatedToCompany: declared?.isRelatedToCompany ?? false,
        isPoliticallyExposed: false,
        pepDetails: '',
      },
    },
  };
}
