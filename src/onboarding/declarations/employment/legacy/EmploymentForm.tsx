import { StyleSheet, View } from 'react-native';

import { useFormContext } from '@/forms-charts/form/FormProvider';
import { useTranslations } from '@/localisation/context';
import {
  type EmploymentFormProps,
  EmploymentFrame,
} from '@/onboarding/declarations/employment/EmploymentFrame';
import { getSections } from '@/onboarding/declarations/employment/sections';
import { InformationSection } from '@/onboarding/flow/common/InformationSection';
import { type AnalyticsEventTuple, logAnalytics } from '@/services/analytics/logEvent';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { InfoPopup } from '@/ui/modals/InfoPopup';
import { TextButton } from '@/ui/press/TextButton';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';

import { usePalette } from './usePalette';

const LIQUID_ASSETS = ['netLiquidAsset', 'totalInfoWorth'];

/** The look of the employment forms in the older design. */
export function EmploymentForm({
  learnMoreEvent,
  ...form
}: EmploymentFormProps & { learnMoreEvent: AnalyticsEventTuple }) {
  const {
    forms,
    personal_detail_emp_screen: texts,
    purpose_heading_section: purpose,
  } = useTranslations();
  const { isEnabled } = useFeatureToggle();
  const palette = usePalette(form);
  const [isExplaining, explain, closeExplanation] = useBooleanState();
  const { hasJob, money } = getSections(form.definition.fields, texts);

  const caption = (text: string) => (
    <AppText role="heading" variant="subtitle2" color={palette.caption}>
      {text}
    </AppText>
  );
  const learnMore = () => {
    explain();
    logAnalytics(learnMoreEvent);
  };

  return (
    <>
      <EmploymentFrame
        {...form}
        bgColor={palette.background}
        renderField={(name, input, { employmentStatus }) => (
          <>
            {name === money.firstField && (
              <View style={styles.caption}>
                {caption(money.caption)}
                {money.help && isEnabled('showEmploymentIncomeHelpText') && (
                  <AppText variant="caption1" color={palette.help}>
                    {money.help}
                  </AppText>
                )}
              </View>
            )}
            {input}
            {LIQUID_ASSETS.includes(name) && employmentStatus !== '' && (
              <LearnMoreLink field={name} color={palette.link} onPress={learnMore} />
            )}
          </>
        )}
      >
        {isEnabled('showInfoSection') && (
          <InformationSection
            heading={purpose.emp_details_heading_text}
            description={purpose.emp_details_description_text}
          />
        )}
        {hasJob && caption(texts.employment_text)}
      </EmploymentFrame>
      <InfoPopup
        visible={isExplaining}
        caption={forms.labels.personal_detail_emp_screen.liquid_assets_text}
        theme={form.theme}
        onDismiss={closeExplanation}
      >
        <AppText variant="body2" color={palette.popupText}>
          {texts.tool_tip_content_text}
        </AppText>
      </InfoPopup>
    </>
  );
}

interface LearnMoreLinkProps {
  /** The field that it stands under. */
  field: string;
  color: string;
  onPress: () => void;
}

function LearnMoreLink({ field, ...link }: LearnMoreLinkProps) {
  const { learn_more_text } = useTranslations().personal_detail_emp_screen;
  const { errors, touched } = useFormContext();
  const isUnderError = Boolean(touched[field] && errors[field]);
  return (
    <TextButton {...link} type="link" style={[styles.link, isUnderError && styles.close]}>
      {learn_more_text}
    </TextButton>
  );
}

const styles = StyleSheet.create({
  caption: { gap: spacing.xxxs, marginTop: spacing.xxs, marginBottom: spacing.s },
  link: { alignSelf: 'flex-start', marginTop: spacing.xxs },
  close: { marginTop: 0 },
});
