import { cash, wealth, wealthStates } from '@/testing/routes/rows';

import { pressEach } from './pressEach';

pressEach(
  { account: 'mei', rows: wealth },
  { account: 'siti', rows: wealthStates, situation: 'deposit being invested' },
  { account: 'wei', rows: cash },
);
