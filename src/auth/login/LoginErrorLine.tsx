import { FieldInfo } from '@/ui/fields/FieldInfo';

import { loginTestIds } from './testIds';
import type { LoginError } from './useLoginAttempts';

/** Why a login failed, where that has nothing to do with a field. */
export const LoginErrorLine = ({ error }: { error?: LoginError }) => (
  <FieldInfo id={loginTestIds.ERROR_TEXT} state="error" variant="Body-Regular-Sm">
    {!error?.isPassword && error?.text}
  </FieldInfo>
);
