import { EXPERIMENT_KEYS, EXPERIMENT_POSSIBLE_VALUES } from '@/constants/flags';
import { useGetExperimentFlags } from '@/services/features/useGetExperimentFlags';

const KEY = EXPERIMENT_KEYS.SELECT_PORTFOLIO_NEW_CATEGORY;

/** Whether the screens that offer portfolios use their newer categorisation. */
export const useIsNewSelectPortfolioCategorisation = () =>
  useGetExperimentFlags(KEY)[KEY] === EXPERIMENT_POSSIBLE_VALUES[KEY].VARIANT;
