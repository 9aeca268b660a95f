import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';
import { StepKeys } from '@/constants/stepKeys';
import { FastField } from '@/forms-charts/form/FastField';
import { FormProvider } from '@/forms-charts/form/FormProvider';
import { useTranslations } from '@/localisation/context';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { getQuestions } from './getQuestions';
import { OptionKYCFormConfig } from './OptionKYCFormConfig';
import { OptionsPage } from './OptionsPage';
import { RiskItem } from './RiskItem';
import { RiskModal } from './RiskModal';
import type { OptionsAnswers } from './store/answers';

/** The questionnaire of the options application. Answers that don't qualify aren't sent. */
export function OptionKYCInvestmentDetails() {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { stockId, answers } = useParams(ActRoutes.OPTIONS_KYC_INVESTMENT_DETAILS);
  const translations = useTranslations();
  const texts = translations.options.kyc_screen;
  const { sendSteps, save, isSending } = useSendStep();
  const [sheet, setSheet] = useState<'risks' | 'unsuitable'>();
  const questions = getQuestions(translations);

  const send = ({ riskTolerance, ...details }: OptionsAnswers) =>
    sendSteps(
      async () => {
        const serviceType = ProductEnum.ACTIVE_TRADING;
        await save({
          serviceType,
          currentStep: StepKeys.OPTION_INVESTMENT_INFO,
          optionsInvestmentDetails: details,
        });
        await save({
          serviceType,
          currentStep: StepKeys.OPTION_RISK_TOLERANCE,
          optionsInvestmentDetails: { riskTolerance },
        });
      },
      { onSaved: () => navigate(ActRoutes.OPTIONS_KYC_AGREEMENT, { stockId }) },
    );
  const close = () => setSheet(undefined);
  const explore = () => {
    close();
    navigate(ActRoutes.DISCOVER);
  };

  return (
    <FormProvider<OptionsAnswers>
      validateOnMount
      validateOnChange
      initialValues={answers ?? {}}
      validations={OptionKYCFormConfig.getInvestmentDetailsValidations(texts)}
      onSubmit={send}
    >
      {({ values, isValid, handleSubmit }) => (
        <OptionsPage
          title={texts.title}
          button={{
            children: texts.next_cta,
            disabled: !questions.every(({ name }) => values[name]?.length),
            showLoader: isSending,
            onPress: () => {
              if (!isValid) setSheet('unsuitable');
              handleSubmit();
            },
          }}
        >
          <ScrollView contentContainerStyle={styles.page}>
            <ZUIBanner showInfoIcon textVariant="Caption1-Reg" text={texts.banner_text} />
            {questions.map(({ title, labelText, ...field }) => (
              <View key={field.name} testID={field.name} style={styles.question}>
                <View style={styles.titleRow}>
                  <ZUITextView variant="Sub3-Semi" color="B01" style={styles.title}>
                    {title}
                  </ZUITextView>
                  {field.name === 'riskTolerance' && (
                    <ToolTipButton
                      aria-label={texts.risk_tooltip_title}
                      onPress={() => setSheet('risks')}
                    />
                  )}
                </View>
                {labelText && (
                  <ZUITextView variant="Caption1-Reg" color="B03">
                    {labelText}
                  </ZUITextView>
                )}
                <FastField {...field} />
              </View>
            ))}
          </ScrollView>
          <ZUIBottomSheetModal
            isVisible={sheet === 'risks'}
            title={texts.risk_tooltip_title}
            onDismiss={close}
          >
            {texts.risk_items.map((item) => (
              <RiskItem key={item.caption} {...item} />
            ))}
          </ZUIBottomSheetModal>
          <RiskModal
            isVisible={sheet === 'unsuitable'}
            redoPress={close}
            explorePress={explore}
            onDismiss={close}
          />
        </OptionsPage>
      )}
    </FormProvider>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { gap: spacing.s6, padding: spacing.s6 },
  question: { gap: spacing.s2 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  title: { flexShrink: 1 },
}));
