import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';

import { TransferHistoryContainer } from './TransferHistoryContainer';

export function TransferHistoryScreen() {
  return <TransferHistoryContainer {...useParams(ActRoutes.TRANSFER_HISTORY)} />;
}
