import { getAllOvraCountriesLocalized } from '@/app/init/store/countrySelectors';
import {
  NO_TIN_AVAILABLE_REASONS_VALUES as REASONS,
  UNABLE_TO_OBTAIN_TIN_VALUES as SUB_REASONS,
} from '@/constants/onboarding';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getUserDetails } from '@/store/user/onboardingSelectors';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { labelOf } from '@/ui/fields/options';
import { RowWrapper } from '@/ui/surfaces/RowWrapper';
import { makeStyles } from '@/ui/theme/useTheme';

import { getTaxAnswers, getTaxQuestions, type TaxAnswerRow } from './taxAnswers';

/** Where the customer has said to pay taxes. */
export function ViewPersonalDetailTax() {
  const texts = useTranslations();
  const countries = useAppSelector(getAllOvraCountriesLocalized);
  const { citizenship, country, taxInformation } = useAppSelector(getUserDetails) ?? {};
  const nameOf = (name: string) =>
    name === 'US' ? texts.tax_answers.us_text : (labelOf(countries, name) ?? name);
  const answers = getTaxAnswers(taxInformation ?? [], { texts, citizenship, country, nameOf });
  return answers.map((row, index) => <TaxAnswer key={index} row={row} nameOf={nameOf} />);
}

interface TaxAnswerProps {
  row: TaxAnswerRow;
  nameOf: (country: string) => string;
}

function TaxAnswer({ row, nameOf }: TaxAnswerProps) {
  const strings = useTranslations();
  const texts = strings.taxInformation;
  const styles = useStyles();
  const { radioOption1, radioOption2 } = getTaxQuestions(strings);
  const inWords = (reason?: string) =>
    labelOf([...radioOption1, ...radioOption2], reason) ?? reason;

  const isTin = row.questionType === 'tin';
  const hasNoTin = isTin && row.availability === 'no';
  const isUs = row.countryValue === 'US';
  const isUnobtainable = row.reasonSubSelected === REASONS.UNABLE_TO_OBTAIN_TIN;
  const isCountryNamed =
    !isTin && row.availability === 'yes' && !row.isForeignerResidentialStatus && row.value !== 'US';
  const lines = [
    row.questionText && {
      label: row.questionText,
      data: row.availability === 'yes' ? texts.yes : texts.no,
    },
    isTin &&
      row.availability === 'yes' && { label: texts.taxIdentificationNumber, data: row.value },
    hasNoTin && !isUs && { label: texts.specifyReason1, data: inWords(row.reasonSubSelected) },
    hasNoTin &&
      (isUs || isUnobtainable) && {
        label: texts.specifyReason2,
        data:
          row.reasonSelected === SUB_REASONS.OTHERS ? row.reasonValue : inWords(row.reasonSelected),
      },
    isCountryNamed && { label: texts.country, data: nameOf(row.value) },
  ];
  return (
    <>
      {lines.map((line) => line && <RowWrapper key={line.label} items={[line]} />)}
      {hasNoTin && row.reasonSubSelected === REASONS.TIN_NOT_REQUIRED && (
        <ZUIBanner text={texts.noteText} textVariant="Caption1-Reg" style={styles.note} />
      )}
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ note: { marginBottom: spacing.s4 } }));
