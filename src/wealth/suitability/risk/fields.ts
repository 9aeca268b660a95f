import { object, string } from 'yup';

import type { Translations } from '@/localisation/strings';
import { RISK_TYPES, type RiskType } from '@/onboarding/assessment/store/options';
import { addPackage } from '@/ui/testIds';

const testIds = addPackage({
  VERY_HIGH: 'very_high_risk',
  HIGH: 'high_risk',
  BALANCED: 'balanced_risk',
  LOW: 'low_risk',
  NO_RISK: 'no_risk',
});

/** What the keys of a level's texts begin with. */
const TEXTS = {
  VERY_HIGH: 'very_high',
  HIGH: 'high',
  BALANCED: 'moderate',
  LOW: 'low',
  NO_RISK: 'no',
} as const satisfies Record<RiskType, string>;

/** The levels, from the highest down. */
export const getFields = (texts: Translations['risk_preference_screen']) =>
  Object.values(RISK_TYPES).map((value) => ({
    value,
    caption: texts[`${TEXTS[value]}_risk_caption`],
    text: texts[`${TEXTS[value]}_risk_text`],
    percentText: texts[`${TEXTS[value]}_risk_percent_text`],
    tooltip: texts[`${TEXTS[value]}_risk_helper_text`],
    tooltipType: value === RISK_TYPES.NO_RISK ? 'component' : 'string',
    testID: testIds[value],
  }));
export type RiskLevel = ReturnType<typeof getFields>[number];

export const getValidations = () =>
  object({ riskPreference: string().oneOf(Object.values(RISK_TYPES)).required() });
