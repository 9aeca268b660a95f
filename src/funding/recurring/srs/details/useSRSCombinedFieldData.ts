import { useState } from 'react';

import type { SrsDetails } from '@/store/user/records';

const LONGEST_NAME = 50;
const LONGEST_RELATIONSHIP = 30;

interface Answers {
  proficientInEnglish: boolean | null;
  everBeenBankrupt: boolean | null;
  relatedToTqrlStaff: boolean | null;
  staffName: string | null;
  relationshipWithStaff: string | null;
}

const NO_STAFF = { staffName: null, relationshipWithStaff: null };
const UNANSWERED: Answers = {
  proficientInEnglish: null,
  everBeenBankrupt: null,
  relatedToTqrlStaff: null,
  ...NO_STAFF,
};

export type Declarations = ReturnType<typeof useSRSCombinedFieldData>;

/** The three declarations, of which the server may have some already. */
export function useSRSCombinedFieldData(english: boolean, bankruptcy: boolean, staff: boolean) {
  const [values, setValues] = useState(UNANSWERED);
  const change = (changes: Partial<Answers>) => setValues((before) => ({ ...before, ...changes }));
  const { proficientInEnglish, everBeenBankrupt, relatedToTqrlStaff } = values;
  const staffName = values.staffName?.trim();
  const relationshipWithStaff = values.relationshipWithStaff?.trim();

  const staffNameValid = (staffName ?? '').length <= LONGEST_NAME;
  const staffRelationValid = (relationshipWithStaff ?? '').length <= LONGEST_RELATIONSHIP;
  const isStaffNamed =
    Boolean(staffName && relationshipWithStaff) && staffNameValid && staffRelationValid;
  const isAnswered =
    (!english || proficientInEnglish !== null) &&
    (!bankruptcy || everBeenBankrupt !== null) &&
    (!staff || relatedToTqrlStaff !== null);

  const formPayload: SrsDetails = {
    everBeenBankrupt,
    proficientInEnglish,
    fundSourceToAdditionalDetails: {
      SRS: {
        fundSource: 'SRS',
        linkedToTqrlStaff: {
          relatedToTqrlStaff,
          ...(relatedToTqrlStaff && { relationshipWithStaff, staffName }),
        },
      },
    },
  };

  return {
    values,
    applies: { english, bankruptcy, staff },
    // What isn't shown isn't declared: the server keeps the earlier answer.
    setAllTrue: () =>
      setValues({
        proficientInEnglish: english ? true : null,
        everBeenBankrupt: bankruptcy ? false : null,
        relatedToTqrlStaff: staff ? false : null,
        ...NO_STAFF,
      }),
    resetFields: () => setValues(UNANSWERED),
    setEnglishProficiency: (answer: boolean) => change({ proficientInEnglish: answer }),
    setBankrupcy: (answer: boolean) => change({ everBeenBankrupt: answer }),
    setIsRelated: (answer: boolean) => change({ relatedToTqrlStaff: answer }),
    setRelationship: (text: string) => change({ relationshipWithStaff: text }),
    setStaffName: (text: string) => change({ staffName: text }),
    areAllTrue:
      (!english || proficientInEnglish === true) && !everBeenBankrupt && !relatedToTqrlStaff,
    confirmEnabled: isAnswered && (!relatedToTqrlStaff || isStaffNamed),
    formPayload,
    staffNameValid,
    staffRelationValid,
  };
}
