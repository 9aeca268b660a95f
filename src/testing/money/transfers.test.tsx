import { transfers } from './transfers';
import { tryEach } from './tryEach';

tryEach(transfers);
