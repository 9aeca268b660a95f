import { createIcon } from './createIcon';

export const PlusHeavy = createIcon(
  'M10.488 2.376H13.512V10.488H21.624V13.512H13.512V21.624H10.488V13.512H2.376V10.488H10.488Z',
);
