/*
 * Gives the route its component; the container reads the route's parameters itself.
 */
import { AddBankContainer } from './AddBankContainer';

export function AddBankScreen() {
  return <AddBankContainer />;
}
