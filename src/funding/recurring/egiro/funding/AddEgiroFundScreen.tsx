import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';

import { AddEgiroFundContainer } from './AddEgiroFundContainer';

export function AddEgiroFundScreen() {
  const params = useParams(Routes.ADD_EGIRO_FUND);
  return <AddEgiroFundContainer key={params.mandateId} {...params} />;
}
