/*
 * Opens one account in the newer editor, keyed by its id, so nothing typed for one account carries
 * over to another.
 */
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';

import { NewEditBankContainer } from './edit/NewEditBankContainer';

export function NewEditBankScreen() {
  const { bankId } = useParams(Routes.EDIT_BANK);
  return <NewEditBankContainer key={bankId} bankId={bankId} />;
}
