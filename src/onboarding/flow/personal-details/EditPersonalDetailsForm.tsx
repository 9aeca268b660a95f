/*
 * Picks the definition for the older design and passes everything else on to `DetailsStep`. The
 * choice falls between the region's own entry and an Australian one for a customer whose street is
 * already on record, and it is made once, when the form mounts.
 */
import { useState } from 'react';

import { COUNTRIES } from '@/constants/countries';
import { useLocale } from '@/localisation/context';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useAppSelector } from '@/store/hooks';
import { selectUserResidentialInformation } from '@/store/user/onboardingSelectors';
import { AppText } from '@/ui/text/AppText';
import { getColor } from '@/ui/theme/appTheme';

import { DetailsStep, type PersonalDetailsProps } from './DetailsStep';
import { australianIdentityDefinition, EDIT_DEFINITIONS } from './personalDetailsFormConfig';

/** The personal details in the older design, for every region. */
export function EditPersonalDetailsForm(props: PersonalDetailsProps) {
  const { appCountry, strings } = useLocale();
  const { isEnabled } = useFeatureToggle();
  // Saving may change the street while the form is in sight; the state below keeps the fields from
  // being swapped then. With a street but no footer, as on a page that sends by itself, Australia
  // gets its ordinary entry.
  const { street } = useAppSelector(selectUserResidentialInformation);
  // An Australian document is checked against the address: who comes back to the step sees both.
  const [showsAddress] = useState(appCountry === COUNTRIES.AU && Boolean(street && props.footer));
  const disclaimer = isEnabled('showPersonalDetailFormHeader') && (
    <AppText variant="body2" color={getColor('N.14')}>
      {strings.personal_detail_screen.personal_detail_form_disclaimer_text}
    </AppText>
  );
  // The props are spread first, so the kind, definition and note set here win over them.
  return (
    <DetailsStep
      {...props}
      kind="older"
      definition={showsAddress ? australianIdentityDefinition : EDIT_DEFINITIONS[appCountry]}
      above={disclaimer}
    />
  );
}
