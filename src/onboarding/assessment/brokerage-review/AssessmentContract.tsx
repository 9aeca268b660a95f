import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { W8BEN_LINKS } from '@/onboarding/assessment/links';
import { openURL } from '@/services/openURL';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { patchDashboardKycDetails } from '@/store/user/kycUpdateThunks';
import { getUserDetails } from '@/store/user/onboardingSelectors';
import { showToast } from '@/ui/feedback/showToast';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { PageWrapper } from '@/ui/wrappers/PageWrapper';

import { ReviewBody } from './ReviewBody';

const SIGNATURE = { wBenVersion: 8, contractualInfoSigned: true };

/** The declaration of not being a US person, which ends the review. */
export function AssessmentContract() {
  const { title } = useTranslations().brand_refresh.assessment_contract_screen;
  return (
    <PageWrapper title={title}>
      <AssessmentContractContainer />
    </PageWrapper>
  );
}

function AssessmentContractContainer() {
  const styles = useStyles();
  const texts = useTranslations().brand_refresh.assessment_contract_screen;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const name = useAppSelector(getUserDetails)?.name ?? '';
  const { submit, isSubmitting } = useSubmit();

  const sign = () =>
    submit<unknown>(
      (done, failed) =>
        dispatch(patchDashboardKycDetails(SIGNATURE, done, failed, { showLoader: false })),
      {
        lookAt: null,
        staysBusy: true,
        onDone: () => {
          showToast(texts.success_text, { type: 'success' });
          const isAboveReview =
            navigation.getState().routes.at(-2)?.name === Routes.ASSESSMENT_USER_INFO;
          navigation.pop(isAboveReview ? 2 : 1);
        },
      },
    );

  const paragraph = (text: string) => (
    <TextView variant="Body-Regular-Md" color="materialOnSurface">
      <Interpolate
        str={text}
        values={{ name }}
        components={{ b: <TextView variant="Body-Bolder-Md" color="materialOnSurface" /> }}
      />
    </TextView>
  );

  return (
    <ReviewBody
      note={texts.reference_text}
      links={{
        form: () => void openURL(W8BEN_LINKS.FORM),
        help: () => void openURL(W8BEN_LINKS.WHY_TO_SIGN),
      }}
      buttonText={texts.sign_cta}
      isSending={isSubmitting}
      onPress={sign}
    >
      {paragraph(texts.description_text)}
      {paragraph(texts.declaration_text)}
      <View role="list" style={styles.list}>
        {texts.points.map((text) => (
          <Li key={text} text={text} />
        ))}
      </View>
      {paragraph(texts.signature_text)}
    </ReviewBody>
  );
}

function Li({ text }: { text: string }) {
  const styles = useStyles();
  return (
    <View role="listitem" style={styles.item}>
      <View style={styles.dot} />
      <TextView variant="Body-Regular-Md" color="materialOnSurface" style={styles.text}>
        {text}
      </TextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  list: { gap: spacing.s2 },
  item: { width: '92%', flexDirection: 'row', gap: spacing.s2 },
  dot: {
    width: 4,
    height: 4,
    borderRadius: 2,
    marginTop: spacing.s2,
    backgroundColor: colors.materialOnSurface,
  },
  text: { flex: 1 },
}));
