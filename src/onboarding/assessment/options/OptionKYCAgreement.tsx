import { dropRoutes } from '@/app/navigation/dropRoutes';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';
import { StepKeys } from '@/constants/stepKeys';
import { FastField } from '@/forms-charts/form/FastField';
import { FormProvider } from '@/forms-charts/form/FormProvider';
import { useTranslations } from '@/localisation/context';
import { AgreementSheets } from '@/onboarding/declarations/contracts/AgreementSheets';
import { BrokersFootnote } from '@/onboarding/declarations/contracts/BrokersFootnote';
import { ContractList } from '@/onboarding/declarations/contracts/ContractList';
import { useAgreementLinks } from '@/onboarding/declarations/contracts/useAgreementLinks';
import { useBrokerTerms } from '@/onboarding/declarations/contracts/useBrokerTerms';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { showToast } from '@/ui/feedback/showToast';

import { ContractPageWrapper } from './ContractPageWrapper';
import { OptionKYCFormConfig } from './OptionKYCFormConfig';
import { OptionsPage } from './OptionsPage';

/** Signing agrees to all of them. */
const STATEMENTS = {
  w8BenForm: true,
  confirmAgreement: true,
  alpacaAcceptAgreement: true,
  signAgreementElectronically: true,
  nonProfessionalAgreement: true,
};

const APPLICATION_ROUTES = [
  ActRoutes.OPTIONS_PRE_KYC,
  ActRoutes.OPTIONS_KYC_INVESTMENT_DETAILS,
  ActRoutes.OPTIONS_KYC_AGREEMENT,
];

/** The last page of the options application. Once it is signed, the chain that the customer came for takes its place. */
export function OptionKYCAgreement() {
  const navigation = useAppNavigation();
  const { stockId } = useParams(ActRoutes.OPTIONS_KYC_AGREEMENT);
  const { options_text, sign_cta, success_text } = useTranslations().options.sign_contract_screen;
  const { onLinkPress, sheets } = useAgreementLinks();
  const { send, isSending } = useSendStep();
  const { getFields, validations, contracts } = OptionKYCFormConfig;
  const { labels, documents } = useBrokerTerms(contracts);

  const openChain = () => {
    showToast(success_text, { type: 'success' });
    if (stockId) navigation.navigate(ActRoutes.OPTIONS_LIST, { stockId });
    navigation.dispatch(dropRoutes(...APPLICATION_ROUTES));
  };
  const sign = () =>
    send(
      {
        serviceType: ProductEnum.ACTIVE_TRADING,
        currentStep: StepKeys.OPTION_SIGN_CONTRACT,
        npsChecked: true,
      },
      { onSaved: openChain },
    );

  return (
    <FormProvider initialValues={STATEMENTS} validations={validations} onSubmit={sign}>
      {({ handleSubmit }) => (
        <OptionsPage button={{ children: sign_cta, showLoader: isSending, onPress: handleSubmit }}>
          <ContractPageWrapper>
            {getFields({ onLinkPress, labels, options_text }).map((field) => (
              <FastField key={field.name} {...field} />
            ))}
            <ContractList contracts={documents} />
            <BrokersFootnote text={labels.footnote_text} />
          </ContractPageWrapper>
          <AgreementSheets {...sheets} />
        </OptionsPage>
      )}
    </FormProvider>
  );
}
