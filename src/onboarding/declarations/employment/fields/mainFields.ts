import type { Design } from '@/onboarding/flow/personal-details/fields/fieldKit';

import { type FieldSources, getFieldKit, jobAfter, moneyAfter, moneyAfterJob } from './fieldKit';
import { singaporeTestIds, testIds } from './testIds';

type JobIds = Record<'EMP_STATUS' | 'OCCUPATION' | 'EMPLOYER' | 'EMP_SECTOR', string>;

function getJobFields(design: Design, sources: FieldSources, ids: JobIds) {
  const { labels, status, search, text } = getFieldKit(design, sources);
  return [
    status({ testID: ids.EMP_STATUS }),
    search('occupation', labels.occupation_text, sources.occupationOptions, {
      ...jobAfter('employmentStatus'),
      testID: ids.OCCUPATION,
    }),
    text('employer', labels.name_of_employer_text, {
      ...jobAfter('occupation'),
      testID: ids.EMPLOYER,
    }),
    search('employmentSector', labels.employment_sector_text, sources.employmentSectorOptions, {
      ...jobAfter('employer'),
      testID: ids.EMP_SECTOR,
    }),
  ];
}

export function getUnifiedFields(sources: FieldSources) {
  const ids = singaporeTestIds.newer;
  const { income } = getFieldKit('newer', sources);
  return [
    ...getJobFields('newer', sources, ids),
    income({ ...moneyAfterJob('employmentSector'), testID: ids.ANN_INCOME }),
  ];
}

export const singaporeFields = (design: Design) => (sources: FieldSources) => {
  const ids = singaporeTestIds[design];
  const { labels, ...kit } = getFieldKit(design, sources);
  return [
    ...getJobFields(design, sources, ids),
    kit.text('employerAddress', labels.address_of_employer_text, {
      ...jobAfter('employmentSector'),
      testID: ids.EMP_ADDRESS,
    }),
    kit.text('employmentPosition', labels.position_text, {
      ...jobAfter('employerAddress'),
      placeholder: labels.position_text_placeholder,
      testID: ids.EMP_POSITION,
    }),
    kit.income({ ...moneyAfterJob('employmentPosition'), testID: ids.ANN_INCOME }),
    kit.assets('netLiquidAsset', { ...moneyAfter('annualIncome'), testID: ids.TOTAL_INFO }),
    kit.sources({ ...moneyAfter('netLiquidAsset'), testID: ids.WEALTH_SOURCE }),
    kit.otherSource({ testID: ids.OTHER_SOURCE }),
  ];
};

export const hongKongFields = (design: Design) => (sources: FieldSources) => {
  const { labels, ...kit } = getFieldKit(design, sources);
  const other = labels.other_source_of_wealth_text;
  return [
    ...getJobFields(design, sources, testIds),
    kit.income({ ...moneyAfterJob('employmentSector'), testID: testIds.ANNUAL_INCOME }),
    kit.assets('totalInfoWorth', { ...moneyAfter('annualIncome'), testID: testIds.TOTAL_WORTH }),
    kit.sources(moneyAfter('totalInfoWorth')),
    kit.otherSource(
      design === 'newer' ? { label: undefined, 'aria-label': other, placeholder: other } : {},
    ),
  ];
};

export function getAustralianFields(sources: FieldSources) {
  const { labels, ...kit } = getFieldKit('older', sources);
  const other = labels.other_source_of_income_text;
  return [
    kit.status({ menuContainerStyle: { maxHeight: 220 }, testID: testIds.EMP_STATUS }),
    kit.search('occupation', labels.occupation_text, sources.occupationOptions, {
      ...jobAfter('employmentStatus'),
      testID: testIds.OCCUPATION,
    }),
    kit.text('employer', labels.name_of_employer_optional_text, {
      ...jobAfter('occupation'),
      placeholder: labels.name_of_employer_text,
      testID: testIds.EMPLOYER,
    }),
    kit.text('employerAddress', labels.address_of_employer_optional_text, {
      ...jobAfter('employer'),
      placeholder: labels.address_of_employer_text,
      testID: testIds.EMP_ADDRESS,
    }),
    kit.income({ ...moneyAfter('employmentStatus'), testID: testIds.ANNUAL_INCOME }),
    kit.assets('totalInfoWorth', {
      ...moneyAfter('employmentStatus'),
      testID: testIds.TOTAL_WORTH,
    }),
    kit.sources({ ...moneyAfter('totalInfoWorth'), label: labels.source_of_income_text }),
    kit.otherSource({ label: other, placeholder: other }),
  ];
}
