/*
 * Lets the customer choose between identity card and passport, and starts the matching photos. The
 * choice lives in local state until the start button is pressed; then unsent documents are dropped
 * from the store and the photo road is told which document was picked. The description depends on
 * whether a face photo follows.
 */
import { useState } from 'react';

import { OnboardingRoutes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { dropUnsentIdentityDocuments } from '@/store/user/slice';
import { Choices } from '@/ui/controls/Choices';

import { IDVerification } from './drawings';
import { PromptPage } from './PromptPage';
import { selectIsForeigner, selectSkipsFaceCheck } from './selectors';
import { SelectIdentityVerificationTestIds } from './testIds';
import { type PhotoScreenProps, usePhotoRoad } from './usePhotoRoad';

/** By their texts. */
const DOCUMENTS = ['hkid_text', 'passport_text'] as const;

/** Identity card or passport. */
export function SelectIdentityVerificationScreen({
  footer,
  navigateToKYCScreen,
}: Omit<PhotoScreenProps, 'route'>) {
  const dispatch = useAppDispatch();
  const texts = useTranslations().select_identity_verification_screen;
  const skipsFace = useAppSelector(selectSkipsFaceCheck);
  const isForeigner = useAppSelector(selectIsForeigner);
  // The selector sets only the first value. `useState` ignores it on later renders, so a change in
  // the store doesn't override what the customer picked.
  const [chosen, setChosen] = useState<(typeof DOCUMENTS)[number]>(
    isForeigner ? 'passport_text' : 'hkid_text',
  );
  // This screen takes no `route` prop, so its place on the road is given as a constant.
  const road = usePhotoRoad(OnboardingRoutes.VERIFY_IDENTITY, navigateToKYCScreen);

  // Old unsent photos go first, so that they can't mix with the new choice. Picking
  // 'passport_text' passes `{ hkID: false }`.
  const start = () => {
    dispatch(dropUnsentIdentityDocuments());
    road.navigateToNextScreen({ hkID: chosen === 'hkid_text' });
  };
  return (
    <PromptPage
      screenLoad="CHOOSE_ID_SCREEN_LOAD"
      drawing={<IDVerification size={128} />}
      title={texts.select_text}
      description={skipsFace ? texts.document_only_text : texts.disclaimer_text}
      isOnboarding={Boolean(navigateToKYCScreen)}
      footer={footer}
      testID={SelectIdentityVerificationTestIds.MAIN_CONTAINER}
      onNext={start}
    >
      <Choices
        label={texts.select_text}
        choices={DOCUMENTS.map((value) => ({ value, label: texts[value] }))}
        value={chosen}
        onChange={setChosen}
      />
    </PromptPage>
  );
}
