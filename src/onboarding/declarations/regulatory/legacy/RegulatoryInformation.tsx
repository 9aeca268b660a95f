import { StyleSheet } from 'react-native';

import { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import type { NoticeProps } from '@/onboarding/declarations/regulatory/EmploymentConsentLetterPopup';
import { RegulatoryForm } from '@/onboarding/declarations/regulatory/RegulatoryForm';
import type { StepProps } from '@/onboarding/flow/step';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentProduct } from '@/store/user/selectors';
import { InfoPopup } from '@/ui/modals/InfoPopup';
import { AppText } from '@/ui/text/AppText';
import { useTheme } from '@/ui/theme/useTheme';

export function RegulatoryInformation(step: StepProps) {
  const { help_text } = useTranslations().regulatory_information_screen;
  const { colors } = useTheme();
  const product = useAppSelector(selectCurrentProduct);
  return (
    <RegulatoryForm
      {...step}
      isOlder
      DeclarationSheet={DeclarationSheet}
      testID="regulatory-information-form"
    >
      {product === ProductEnum.ACTIVE_TRADING && (
        <AppText variant="caption1" color={colors.B03}>
          {help_text}
        </AppText>
      )}
    </RegulatoryForm>
  );
}

function DeclarationSheet({ onSubmit, ...sheet }: NoticeProps) {
  const texts = useTranslations().regulatory_information_screen.declaration_modal;
  const { colors } = useTheme();
  return (
    <InfoPopup
      {...sheet}
      showCrossIcon={false}
      caption={texts.title_text}
      submitButtonText={texts.submit_cta}
      submitButtonStyle={styles.button}
      onSubmit={onSubmit}
    >
      <AppText variant="body2" color={colors.B01}>
        {texts.caption}
      </AppText>
    </InfoPopup>
  );
}

const styles = StyleSheet.create({ button: { width: 200, alignSelf: 'flex-end' } });
