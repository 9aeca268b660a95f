import {
  NO_TIN_AVAILABLE_REASONS_VALUES as REASONS,
  UNABLE_TO_OBTAIN_TIN_VALUES as SUB_REASONS,
} from '@/constants/onboarding';
import { COUNTRY_NAMES_BASED_ON_LANGUAGE } from '@/localisation/catalogue';
import type { Translations } from '@/localisation/strings';
import type { TaxEntry } from '@/store/user/records';

interface Option {
  label: string;
  value: string;
}

/** A question about a tax residency, and the answer. */
export interface TaxAnswerRow {
  /** Empty where the row continues the one before. */
  questionText: string;
  questionType: 'country' | 'tin';
  availability: 'yes' | 'no' | '';
  /** The country, or its tax number. */
  value: string;
  radioOption: readonly Option[];
  /** Of a tax number: whose it is. */
  countryValue?: string;
  /** Why there is no tax number, as it is stored. */
  reasonSelected?: string;
  reasonSubSelected?: string;
  reasonValue?: string;
  /** The customer's own country, which needs no naming. */
  isForeignerResidentialStatus?: boolean;
  isAdditonalResidency?: boolean;
}

type Texts = Pick<Translations, 'taxInformation' | 'tax_answers'>;

/** The questions as the customer was asked them, and the reasons by what is stored for them. */
export function getTaxQuestions({ taxInformation: texts }: Texts) {
  const radioOption = [
    { label: texts.yes, value: 'yes' },
    { label: texts.no, value: 'no' },
  ];
  const question = { availability: '', value: '', radioOption } as const;
  return {
    question1: { ...question, questionType: 'country', questionText: texts.question1 },
    question2: {
      ...question,
      questionType: 'tin',
      questionText: texts.question2,
      reasonValue: '',
      countryValue: '',
      reasonSelected: '',
      reasonSubSelected: '',
    },
    question3: { ...question, questionType: 'country', questionText: texts.question3 },
    questions: [texts.question1, texts.question2, texts.question3],
    radioOption1: [
      { label: texts.reason1, value: SUB_REASONS.NOT_EMPLOYED_IN_COUNTRY },
      { label: texts.reason2, value: SUB_REASONS.MINOR_UNDER_LAW },
      { label: texts.reason3, value: SUB_REASONS.OTHERS },
    ],
    radioOption2: [
      { label: texts.reason4, value: REASONS.NOT_A_TAX_RESIDENT },
      { label: texts.reason5, value: REASONS.NO_TIN_ISSUE },
      { label: texts.reason6, value: REASONS.UNABLE_TO_OBTAIN_TIN },
      { label: texts.reason7, value: REASONS.TIN_NOT_REQUIRED },
    ],
  } satisfies Record<string, TaxAnswerRow | readonly (string | Option)[]>;
}

interface Setting {
  texts: Texts;
  citizenship?: string;
  /** Of the home. */
  country?: string;
  /** A country in the customer's language. */
  nameOf: (country: string) => string;
}

const US = 'US';
const SINGAPORE = COUNTRY_NAMES_BASED_ON_LANGUAGE.en.sg;

/** "A", "A and B", "A, B and C". */
const join = (names: string[], { tax_answers: { list_comma, list_and } }: Texts) =>
  [names.slice(0, -1).join(list_comma), ...names.slice(-1)].filter(Boolean).join(list_and);

/** The declared tax residencies as questions and answers. The one about the United States comes first. */
export function getTaxAnswers(entries: readonly TaxEntry[], setting: Setting): TaxAnswerRow[] {
  const { texts, citizenship = '', country = '', nameOf } = setting;
  const { question1, question2, question3 } = getTaxQuestions(texts);
  const own = [citizenship, country];
  const isSame = citizenship === country;
  const abroad = own.filter((name) => name !== SINGAPORE).length;
  const isUsResident = entries.some(
    (entry) => entry.taxResidenceCountry === US && entry.taxResidenceCountryAvailablity === 'yes',
  );
  const ask = (question: string, names: string[]) =>
    question + join(names, texts) + texts.tax_answers.question_mark;

  const known = abroad > 0 && isUsResident ? [citizenship, US, country] : [citizenship, country];
  const others = ask(question3.questionText, [...new Set(known.filter(Boolean))].map(nameOf));
  // Behind the United States and the customer's own countries, one question covers all the others.
  const lastAsked = abroad === 2 && !isSame ? 3 : abroad > 0 ? 2 : 1;

  let position = -1;
  return entries.flatMap((entry): TaxAnswerRow[] => {
    const { taxResidenceCountry: name, taxResidenceCountryAvailablity: availability } = entry;
    const isOwn = own.includes(name);
    // Singapore wasn't always declared by those who live there.
    if (!isOwn || name !== SINGAPORE) position += 1;
    const isAdditional = name !== US && !isOwn && position > lastAsked;
    const residency: TaxAnswerRow =
      name === US
        ? { ...question1, availability, value: US }
        : {
            ...question3,
            availability,
            value: name,
            questionText: others,
            ...((isOwn || isAdditional) && { questionText: '', radioOption: [] }),
            ...(isOwn && { isForeignerResidentialStatus: true }),
            ...(isAdditional && { isAdditonalResidency: true }),
          };
    if (availability !== 'yes') return [residency];
    const asked = name === US || isOwn ? nameOf(name) : texts.tax_answers.above_country_text;
    return [
      residency,
      {
        ...question2,
        questionText: ask(question2.questionText, [asked]),
        availability: entry.tinAvailablity,
        countryValue: name,
        ...(entry.tinAvailablity === 'yes' && { value: entry.tin ?? '' }),
        ...(entry.tinAvailablity === 'no' && getReasons(entry)),
      },
    ];
  });
}

function getReasons(entry: TaxEntry) {
  const { reason = '', tinUnavailabilityReason: further = '' } = entry;
  return {
    ...(entry.taxResidenceCountry === US
      ? { reasonSelected: reason }
      : { reasonSelected: further, reasonSubSelected: reason }),
    ...([reason, further].includes(SUB_REASONS.OTHERS) && {
      reasonValue: entry.tinUnavailabilityOtherReason ?? '',
    }),
  };
}
