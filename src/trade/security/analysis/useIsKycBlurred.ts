import { EXPERIMENT_KEYS, EXPERIMENT_POSSIBLE_VALUES } from '@/constants/flags';
import { useGetExperimentFlags } from '@/services/features/useGetExperimentFlags';
import { useAppSelector } from '@/store/hooks';
import { getIsAtKycCompleted } from '@/store/user/selectors';

const { KYC_LATER_ENHANCED } = EXPERIMENT_KEYS;

/** Whether what the brokerage keeps for verified customers is hidden from this one. */
export function useIsKycBlurred(): boolean {
  const side = useGetExperimentFlags(KYC_LATER_ENHANCED)[KYC_LATER_ENHANCED];
  const isVerified = useAppSelector(getIsAtKycCompleted);
  return side === EXPERIMENT_POSSIBLE_VALUES[KYC_LATER_ENHANCED].ACTIVE && !isVerified;
}
