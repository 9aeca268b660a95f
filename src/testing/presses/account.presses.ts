import { account } from '@/testing/routes/rows';

import { pressEach } from './pressEach';

pressEach({ account: 'mei', rows: account });
