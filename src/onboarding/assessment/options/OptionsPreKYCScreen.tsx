/*
 * Loads how far the options application has come and turns that into one button, which starts,
 * resumes or skips ahead. A press goes through `start`, which may put the intro in between, and
 * then through `handleTradeProceed`, which picks the route from `nextStep`. A failed load replaces
 * the whole page with a retry, so no route is chosen from an unknown state.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { ActRoutes, Routes } from '@/constants/routes';
import { StepKeys } from '@/constants/stepKeys';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { useActTranslations } from '@/localisation/context';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { OptionIntroModal } from './OptionIntroModal';
import { OptionsPage } from './OptionsPage';
import { OptionsPicture } from './product_feature';
import { useOptionsApplication } from './store/useOptionsApplication';

/** The door of the options application. It leads on to the first page that isn't done. */
export function OptionsPreKYCScreen() {
  const styles = useStyles();
  const { navigate, replace } = useAppNavigation();
  const { stockId } = useParams(ActRoutes.OPTIONS_PRE_KYC);
  const texts = useActTranslations().options.first_kyc_screen;
  // Coming back from a later page loads the progress again, so the button and its target follow
  // the step that was just finished.
  const { data, isLoading, hasFailed, retry } = useOptionsApplication({ refreshOnFocus: true });
  const [isIntroVisible, setIntroVisible] = useState(false);
  if (hasFailed)
    return (
      <OptionsPage>
        <LoadFailed onRetry={retry} />
      </OptionsPage>
    );

  const nextStep = data?.nextStep;
  // Loading counts as new, so the button shows the start label and a loader until the answer is
  // there.
  const isNew = isLoading || nextStep === StepKeys.OPTION_ASSESSMENT;
  const handleTradeProceed = () => {
    // The flag is written on proceeding, not when the intro opens. An intro that is closed through
    // `setIntroVisible` alone therefore comes up again at the next press.
    keyValueStorage.setBoolean(STORAGE_KEYS.OPTION_KYC_PRE_SCREEN_SEEN, true);
    setIntroVisible(false);
    // `isNew` has to be tested first: during the first load `nextStep` is undefined too, which the
    // second branch reads as a finished application. That branch replaces this screen, so going
    // back from the chain doesn't end up here. Steps other than the assessment and the signature
    // lead to the investment details, along with the answers given so far.
    if (isNew) navigate(Routes.INVESTMENT_KNOWLEDGE, { isOptionFlow: true, stockId });
    else if (!nextStep) replace(ActRoutes.OPTIONS_LIST, { stockId });
    else if (nextStep === StepKeys.OPTION_SIGN_CONTRACT)
      navigate(ActRoutes.OPTIONS_KYC_AGREEMENT, { stockId });
    else navigate(ActRoutes.OPTIONS_KYC_INVESTMENT_DETAILS, { stockId, answers: data?.answers });
  };
  const start = () => {
    const wasSeen = keyValueStorage.getBoolean(STORAGE_KEYS.OPTION_KYC_PRE_SCREEN_SEEN);
    // Someone who resumes skips the intro, whether or not the flag was set on this device.
    if (isNew && !wasSeen) setIntroVisible(true);
    else handleTradeProceed();
  };
  return (
    <OptionsPage
      button={{
        children: isNew ? texts.start_cta : texts.resume_cta,
        showLoader: isLoading,
        onPress: start,
      }}
    >
      <ScrollView>
        <View style={styles.picture}>
          <OptionsPicture width="100%" />
        </View>
        <View style={styles.texts}>
          <ZUITextView role="heading" variant="Price3-Reg" color="B01" style={styles.centred}>
            {texts.title}
          </ZUITextView>
          <ZUITextView variant="Body2-Reg" color="B03" style={styles.centred}>
            {texts.description}
          </ZUITextView>
        </View>
      </ScrollView>
      <OptionIntroModal
        visible={isIntroVisible}
        setVisibility={setIntroVisible}
        handleTradeProceed={handleTradeProceed}
      />
    </OptionsPage>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  picture: { width: '100%', aspectRatio: 1 },
  texts: { gap: spacing.s3, paddingHorizontal: spacing.s6, paddingBottom: spacing.s6 },
  centred: { textAlign: 'center' },
}));
