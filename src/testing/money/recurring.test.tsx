import { recurring } from './recurring';
import { tryEach } from './tryEach';

tryEach(recurring);
