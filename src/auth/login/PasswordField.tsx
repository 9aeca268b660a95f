import { type ComponentProps, useState } from 'react';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as eye } from '@/forms-charts/icons/phosphor/eye';
import { regular as eyeSlash } from '@/forms-charts/icons/phosphor/eye-slash';
import { useTranslations } from '@/localisation/context';
import { passwordTyping } from '@/ui/fields/passwordTyping';
import { ZelTextInput } from '@/ui/fields/ZelTextInput';

import { loginTestIds } from './testIds';

const Show = createIcon(eye, phosphor);
const Hide = createIcon(eyeSlash, phosphor);

interface PasswordFieldProps extends ComponentProps<typeof ZelTextInput> {
  onToggle: (isShown: boolean) => void;
}

/** The field for a known password, which password managers fill in. */
export function PasswordField({ onToggle, ...props }: PasswordFieldProps) {
  const { login_screen: texts } = useTranslations();
  const [isShown, setShown] = useState(false);
  const toggle = () => {
    setShown(!isShown);
    onToggle(!isShown);
  };
  return (
    <ZelTextInput
      label={texts.password_label}
      secureTextEntry={!isShown}
      autoComplete="current-password"
      {...passwordTyping}
      enterKeyHint="go"
      testID={loginTestIds.PASSWORD}
      actionButtonIcon={isShown ? Hide : Show}
      actionButtonLabel={isShown ? texts.hide_password_cta : texts.show_password_cta}
      onActionButtonPress={toggle}
      {...props}
    />
  );
}
