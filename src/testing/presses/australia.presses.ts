import { australia } from '@/testing/routes/rows';

import { pressEach } from './pressEach';

pressEach(
  { account: 'ava' },
  { account: 'olivia' },
  { account: 'olivia', rows: australia, situation: 'documents to edit' },
);
