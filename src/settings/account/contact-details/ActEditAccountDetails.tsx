import { KeyboardAvoidingView, Platform } from 'react-native';

import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { BREditAccountDetailsContainer } from './BREditAccountDetailsContainer';

export interface ActEditAccountDetailsParams {
  contact: 'email' | 'mobile';
  /** Proves that the customer has just shown who they are. */
  token?: string;
}

export function ActEditAccountDetails() {
  const { contact, token } = useParams(ActRoutes.EDIT_ACCOUNT_DETAILS);
  const { header_br: title } = useTranslations().editAccountDetails;
  return (
    <KeyboardAvoidingView
      behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
      style={{ flex: 1 }}
    >
      <AnimatedBarWrapper
        showBackButton
        product={null}
        title={title.charAt(0).toUpperCase() + title.slice(1)}
      >
        <BREditAccountDetailsContainer
          isAt
          isEmailEdit={contact === 'email'}
          isMobileEdit={contact === 'mobile'}
          token={token}
        />
      </AnimatedBarWrapper>
    </KeyboardAvoidingView>
  );
}
