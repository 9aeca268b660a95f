/*
 * Opens one account for editing, keyed by its id, so another id starts with fresh state.
 */
import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';

import { EditBankContainer } from './edit/EditBankContainer';

export function EditBankScreen() {
  const { bankId } = useParams(ActRoutes.EDIT_BANK);
  return <EditBankContainer key={bankId} bankId={bankId} />;
}
