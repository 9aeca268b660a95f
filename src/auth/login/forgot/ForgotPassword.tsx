import { useTranslations } from '@/localisation/context';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';

import { ForgotPasswordContainer } from './ForgotPasswordContainer';

export function ForgotPassword() {
  const { screen_caption: title } = useTranslations().new_forgot_password_screen;
  return (
    <ZUIPageWrapper navigationBarProps={{ title }}>
      <ForgotPasswordContainer />
    </ZUIPageWrapper>
  );
}
