import { orders } from './orders';
import { tryEach } from './tryEach';

tryEach(orders);
