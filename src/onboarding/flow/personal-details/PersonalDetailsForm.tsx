/*
 * Chooses between the two designs by region: Australia is passed on to the older form with the
 * same props, and other regions get their step definition in `DetailsStep`. The optional
 * disclaimer is the only thing added on the way.
 */
import { COUNTRIES } from '@/constants/countries';
import { useLocale } from '@/localisation/context';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';

import { DetailsStep, type PersonalDetailsProps } from './DetailsStep';
import { EditPersonalDetailsForm } from './EditPersonalDetailsForm';
import { STEP_DEFINITIONS } from './personalDetailsStepConfig';

/** The personal details in the newer design, which Australia doesn't have. */
export function PersonalDetailsForm(props: PersonalDetailsProps) {
  const { appCountry, strings } = useLocale();
  const { isEnabled } = useFeatureToggle();
  // This return has to stay below the hooks, which React needs to run in the same order on each
  // render.
  if (appCountry === COUNTRIES.AU) return <EditPersonalDetailsForm {...props} />;
  // With the toggle off this is `false`, which React draws as nothing.
  const disclaimer = isEnabled('showPersonalDetailFormHeader') && (
    <ZUIBanner
      showInfoIcon
      textVariant="Caption1-Reg"
      text={strings.personal_detail_screen.personal_detail_form_disclaimer_text}
    />
  );
  return (
    <DetailsStep
      {...props}
      kind="standard"
      definition={STEP_DEFINITIONS[appCountry]}
      below={disclaimer}
    />
  );
}
