import { useTranslations } from '@/localisation/context';
import { useAccountData } from '@/shared/account/useAccountData';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { PersonalDetailsView } from './PersonalDetailsView';
import { useUserDetails } from './usePersonalDetails';

export function ViewPersonalDetails() {
  const texts = useTranslations().brand_refresh.personal_details_screen;
  const { isHK } = useProductAndCountry();
  // A link can lead here before the home has loaded them.
  const { isKnown, hasFailed, retry } = useAccountData();
  const userDetails = useUserDetails();
  return (
    <AnimatedBarWrapper showBackButton product={null} title={texts.header_caption}>
      {isKnown && (
        <PersonalDetailsView userDetails={userDetails} showTrustedContactDetails={!isHK} />
      )}
      {!isKnown && (hasFailed ? <LoadFailed onRetry={retry} /> : <Loader />)}
    </AnimatedBarWrapper>
  );
}
