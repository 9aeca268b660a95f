import { array, object } from 'yup';

import type { FieldConfig } from '@/forms-charts/form/FastField';
import { requiredValidation } from '@/forms-charts/form/validators';
import { BulletPoint } from '@/onboarding/declarations/contracts/BulletPoint';
import { getAgreementFields } from '@/onboarding/declarations/contracts/trade/agreementFields';
import { type LinkType, NEWER_AGREEMENT_DOCUMENTS } from '@/shared/documents/agreementDocuments';

import { MARKET_SPECULATION, RiskToleranceFlowType } from './store/answers';

interface AgreementInput {
  onLinkPress: (kind?: LinkType) => void;
  labels: { agreements: readonly string[] };
  options_text: string;
}

/** The brokerage's four statements, and a fifth on the risk of options. */
const getFields = ({ onLinkPress, labels, options_text }: AgreementInput): FieldConfig[] => [
  ...getAgreementFields({ agreements: labels.agreements, onLinkPress }),
  { name: 'optionsRisk', component: BulletPoint, index: '5.', label: options_text },
];

type Errors = Record<
  'required_text' | 'required_for_option_text' | 'non_conservative_risk_text',
  string
>;

/** Only who wants to speculate, and can bear more than a little risk, may trade options. */
function getInvestmentDetailsValidations(errors: Errors) {
  const required = requiredValidation('string', errors.required_text);
  return object({
    totalInfoWorth: required,
    liquidityNeeds: required,
    investmentExperienceWithStocks: required,
    investmentExperienceWithOptions: required,
    investmentObjective: array()
      .test('includes-market-speculation', errors.required_for_option_text, (objectives) =>
        Boolean(objectives?.includes(MARKET_SPECULATION)),
      )
      .required(errors.required_text),
    riskTolerance: required.oneOf(
      [RiskToleranceFlowType.MODERATE, RiskToleranceFlowType.SIGNIFICANT],
      errors.non_conservative_risk_text,
    ),
    investmentHHorizon: required,
    maritalStatus: required,
  });
}

export const OptionKYCFormConfig = {
  getFields,
  validations: object({}),
  contracts: [NEWER_AGREEMENT_DOCUMENTS.W8_BEN, NEWER_AGREEMENT_DOCUMENTS.CUSTOMER_AGREEMENT],
  getInvestmentDetailsValidations,
};
