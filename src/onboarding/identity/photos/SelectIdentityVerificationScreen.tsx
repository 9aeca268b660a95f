import { useState } from 'react';
import { View } from 'react-native';

import { OnboardingRoutes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { dropUnsentIdentityDocuments } from '@/store/user/slice';
import { ZUIRadioButton } from '@/ui/controls/ZUIRadioButton';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { IDVerification } from './drawings';
import { PromptPage } from './PromptPage';
import { selectIsForeigner, selectSkipsFaceCheck } from './selectors';
import { SelectIdentityVerificationTestIds } from './testIds';
import { type PhotoScreenProps, usePhotoRoad } from './usePhotoRoad';

const CHOICES = [
  { isCard: true, label: 'hkid_text' },
  { isCard: false, label: 'passport_text' },
] as const;

/** Identity card or passport. */
export function SelectIdentityVerificationScreen({
  footer,
  navigateToKYCScreen,
}: Omit<PhotoScreenProps, 'route'>) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const texts = useTranslations().select_identity_verification_screen;
  const skipsFace = useAppSelector(selectSkipsFaceCheck);
  const isForeigner = useAppSelector(selectIsForeigner);
  const [hkID, setHkID] = useState(!isForeigner);
  const road = usePhotoRoad(OnboardingRoutes.VERIFY_IDENTITY, navigateToKYCScreen);

  const start = () => {
    dispatch(dropUnsentIdentityDocuments());
    road.navigateToNextScreen({ hkID });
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
      <View role="radiogroup" aria-label={texts.select_text} style={styles.choices}>
        {CHOICES.map(({ isCard, label }) => (
          <AnimatedRipple
            key={label}
            role="radio"
            aria-label={texts[label]}
            aria-checked={isCard === hkID}
            throttleTime={0}
            style={[styles.choice, isCard === hkID && styles.chosen]}
            onPress={() => setHkID(isCard)}
          >
            <ZUIRadioButton value={label} status={isCard === hkID ? 'checked' : 'unchecked'} />
            <ZUITextView variant="Sub3-Semi">{texts[label]}</ZUITextView>
          </AnimatedRipple>
        ))}
      </View>
    </PromptPage>
  );
}

const useStyles = makeStyles(({ card, colors, spacing }) => ({
  choices: { gap: spacing.s3 },
  choice: {
    ...card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s4,
  },
  chosen: { borderColor: colors.B07, backgroundColor: colors.primaryContainerLow },
}));
