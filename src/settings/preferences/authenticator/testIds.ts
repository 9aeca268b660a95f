import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  CONTAINER: 'app_security_container',
  CODE_1: 'code_1',
  CODE_2: 'code_2',
  /** Of whichever button ends the view. */
  REGISTER_CTA: 'register_cta',
});
