import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { getGuaranteedReturnInfo } from '@/wealth/catalogue/store/selectors';

export interface LockInInfoCardProps {
  maturityPeriod: string;
  portfolioType: string;
}

/** Today's rate and the term as they are shown; neither before the catalogue is there. */
export function useTermInfo({ maturityPeriod, portfolioType }: LockInInfoCardProps) {
  const text = useTranslations().portfolio_data_screen.fd_details.guaranteed_return_value;
  const info = useAppSelector((state) =>
    getGuaranteedReturnInfo(state, maturityPeriod, portfolioType),
  );
  return { rate: info && interpolate(text, { value: info.value }), term: info?.label };
}
