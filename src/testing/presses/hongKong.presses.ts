import { hongKong } from '@/testing/routes/rows';

import { pressEach } from './pressEach';

pressEach(
  { account: 'yuki' },
  { account: 'chloe' },
  { account: 'chloe', rows: hongKong, situation: 'plan transfer created' },
);
