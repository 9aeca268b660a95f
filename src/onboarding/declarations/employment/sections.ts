import type { Translations } from '@/localisation/strings';

/** A form has a section about the job, unless we know there is none, and one about money. */
export function getSections(
  fields: readonly { name: string }[],
  texts: Translations['personal_detail_emp_screen'],
) {
  const asks = (key: string) => fields.some(({ name }) => name === key);
  return {
    hasJob: asks('employer'),
    money: asks('annualIncome')
      ? {
          firstField: 'annualIncome',
          caption: texts.income_sgd_text,
          help: texts.income_sgd_help_text,
        }
      : { firstField: 'netLiquidAsset', caption: texts.net_worth_text },
  };
}
