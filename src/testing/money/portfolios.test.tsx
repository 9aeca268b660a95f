import { portfolios } from './portfolios';
import { tryEach } from './tryEach';

tryEach(portfolios);
