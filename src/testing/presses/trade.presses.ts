import { trade } from '@/testing/routes/rows';

import { pressEach } from './pressEach';

pressEach({ account: 'mei', rows: trade });
