import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';

import { useForm } from '@/forms-charts/form/useForm';
import { Information } from '@/forms-charts/icons/Information';
import { useTranslations } from '@/localisation/context';
import { RISK_TYPES, type RiskType } from '@/onboarding/assessment/store/options';
import type { StepProps } from '@/onboarding/flow/step';
import { StepKeys } from '@/onboarding/flow/store/steps';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { useAppSelector } from '@/store/hooks';
import {
  getFinancialAssessmentData,
  getUserDetails,
  getUserOnboardingPortfolioType,
} from '@/store/user/onboardingSelectors';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { getIsGuaranteedPortfolio } from '@/utils/portfolios';

import { RISK_EVENTS } from './events';
import { getFields, getValidations } from './fields';
import { RiskInfoPopup } from './RiskInfoPopup';
import { RiskOption } from './RiskOption';

const testIDs = addPackage({ CONTAINER: 'risk-preference-form' });

interface Answer {
  riskPreference?: RiskType;
}

/** Asks how much risk the customer takes. "None" isn't saved unless the chosen portfolio is guaranteed: no other follows. */
export function RiskPreference({ route, navigateToKYCScreen, footer: Footer }: StepProps<Answer>) {
  const styles = useStyles();
  const texts = useTranslations().risk_preference_screen;
  const stored = useAppSelector(getFinancialAssessmentData);
  const userDetails = useAppSelector(getUserDetails);
  const portfolioType = useAppSelector(getUserOnboardingPortfolioType) ?? '';
  const { send } = useSendStep(navigateToKYCScreen);
  const [isExplaining, explain, stopExplaining] = useBooleanState();
  useEffect(() => {
    logAnalytics(RISK_EVENTS.SCREEN_LOAD);
  }, []);

  const submit = ({ riskPreference }: Answer) => {
    logAnalytics(RISK_EVENTS.NEXT_CLICK(portfolioType, riskPreference ?? ''));
    const hasNoRisk =
      riskPreference === RISK_TYPES.NO_RISK && !getIsGuaranteedPortfolio(portfolioType);
    const navScreenProps = { riskPreference, hasNoRisk };
    if (hasNoRisk) return navigateToKYCScreen({ navScreenProps });
    const financialAssessment = { ...stored, riskPreference };
    send(
      { userDetails, currentStep: StepKeys.RISK_PREFERENCE, financialAssessment },
      { navScreenProps },
    );
  };
  const { values, setValues, isValid, handleSubmit } = useForm<Answer>({
    initialValues: { riskPreference: route.params?.riskPreference ?? stored?.riskPreference },
    validations: getValidations(),
    validateOnMount: true,
    onSubmit: submit,
  });
  const levels = getFields(texts);

  return (
    <View testID={testIDs.CONTAINER} style={styles.page}>
      <ScrollView>
        <View style={styles.header}>
          <ZUITextView role="heading" variant="Price4-Reg" style={styles.title}>
            {texts.title}
          </ZUITextView>
          <ZUIIconButton
            aria-label={texts.info_cta}
            icon={Information}
            size={20}
            hitSlop={12}
            onPress={explain}
          />
        </View>
        <RadioGroup aria-label={texts.title}>
          {levels.map(({ value, caption, text, testID }, index) => (
            <RiskOption
              key={value}
              value={value}
              title={caption}
              description={text}
              selected={value === values.riskPreference}
              testID={testID}
              style={index === levels.length - 1 && styles.last}
              onPress={(riskPreference) => setValues({ riskPreference })}
            />
          ))}
        </RadioGroup>
      </ScrollView>
      <Footer disabled={!isValid} onPrimarySubmit={handleSubmit} />
      <RiskInfoPopup
        modalCaption={texts.modal_caption}
        fields={levels}
        isVisible={isExplaining}
        onDismiss={stopExplaining}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    padding: spacing.s6,
    paddingBottom: spacing.s4,
  },
  title: { flex: 1 },
  last: { borderBottomWidth: 0 },
}));
