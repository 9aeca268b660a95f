/*
 * Collects a ticked confirmation and a typed name, and calls onSign only when both are valid. The
 * yup schema compares the name through isSignedAs, the form hands its validity to the footer
 * button, and submitting passes the typed name to the parent. The footer stands beside the
 * scrolling page but inside the form, so it stays in place and can still submit.
 */
import { View } from 'react-native';
import { boolean, object, string } from 'yup';

import { FastField } from '@/forms-charts/form/FastField';
import { FormProvider } from '@/forms-charts/form/FormProvider';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ContractPage } from '@/onboarding/declarations/contracts/ContractPage';
import type { StepProps } from '@/onboarding/flow/step';
import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { ZUITextButton } from '@/ui/press/ZUITextButton';

import { isSignedAs } from './legalName';
import { hkSignContractConfirmationFormTestIds as testIds, hkSignContractTestIds } from './testIds';

/**
 * The footer arrives as a component and is renamed with a capital letter, since JSX takes
 * lower-case tags for host elements.
 */
interface ConfirmationFormProps extends Pick<StepProps, 'footer'> {
  /** What the signature must match. */
  legalName: string;
  /**
   * Opens the agreement again.
   */
  showContract: () => void;
  /**
   * Receives the name as typed, less the blanks at both ends; order, case and inner blanks are
   * kept.
   */
  onSign: (typedName: string) => void;
}

/** The customer signs by typing their name. */
export function ConfirmationForm({
  footer: Footer,
  legalName,
  showContract,
  onSign,
}: ConfirmationFormProps) {
  const texts = useTranslations().sign_contract_screen;
  // Built on each render, so rule and message follow the legalName prop. For 'Tai Man Chan',
  // 'CHAN, Tai-man' passes and 'Chan' gets the mismatch text with the full name in it. If no legal
  // name is known, any typed word passes, and an input without one gets the required text. A
  // missing value counts as empty and fails.
  const validations = object({
    confirmation: boolean().oneOf([true]),
    legalName: string().test(
      'signature',
      legalName
        ? () => interpolate(texts.name_mismatch_text, { name: legalName })
        : texts.name_required_text,
      (typed = '') => isSignedAs(legalName, typed),
    ),
  });
  // The initial values break both rules, so validating on mount is what keeps the button disabled
  // before the first touch.
  return (
    <FormProvider
      validateOnMount
      validateWholeFormOnChange
      initialValues={{ confirmation: false, legalName: '' }}
      validations={validations}
      onSubmit={(values) => onSign(values.legalName.trim())}
    >
      {({ isValid, handleSubmit }) => (
        <>
          <ContractPage
            caption={texts.sign_caption}
            testID={testIds.sign_contract_reviewed_container}
          >
            <FastField
              name="confirmation"
              component={CheckboxWithLabel}
              label={texts.reviewed_text}
              labelProps={{ variant: 'Body2-Reg', color: 'B01' }}
              testID={testIds.sign_contract_reviewed_confirmation_checkbox}
            />
            <FastField
              name="legalName"
              component="textZUI"
              onChangeProp="onChangeText"
              label={texts.sign_name_label}
              placeholder={legalName}
              autoCapitalize="words"
              autoCorrect={false}
              testID={testIds.sign_contract_reviewed_legal_name_input}
            />
            <View testID={hkSignContractTestIds.sign_contract_disclaimer_card}>
              <ZUIBanner showInfoIcon textVariant="Caption1-Reg" text={texts.signature_text} />
            </View>
            <ZUITextButton
              size="medium"
              testID={testIds.sign_contract_go_back_to_contract_cta}
              onPress={showContract}
            >
              {texts.back_to_contract_cta}
            </ZUITextButton>
          </ContractPage>
          <Footer
            primaryText={texts.sign_and_proceed_cta}
            disabled={!isValid}
            testID={testIds.sign_contract_proceed_cta}
            onPrimarySubmit={handleSubmit}
          />
        </>
      )}
    </FormProvider>
  );
}
