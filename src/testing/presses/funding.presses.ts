import { basket, money } from '@/testing/routes/rows';

import { pressEach } from './pressEach';

pressEach({ account: 'mei', rows: money }, { account: 'nora', rows: basket });
