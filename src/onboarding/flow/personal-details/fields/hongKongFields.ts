import { RESIDENTIAL_STATUS } from '@/constants/onboarding';
import { whenIn } from '@/forms-charts/form/criteria';
import type { FieldConfig } from '@/forms-charts/form/FastField';
import type { FieldSources } from '@/onboarding/flow/personal-details/definition';
import { FOREIGNERS } from '@/shared/onboarding/regions';

import { CODE, type Design, getFieldKit, toOptions, WORDS } from './fieldKit';
import { hongKongTestIds as ids } from './testIds';

const { CITIZEN, PERMANENT_RESIDENT } = RESIDENTIAL_STATUS;

export function getHongKongFields(design: Design, sources: FieldSources): FieldConfig[] {
  const texts = sources.labels.personal_detail_screen;
  const { field, expiry, genderAndBirthday, citizenship } = getFieldKit(design, sources);
  const foreigners = whenIn('residentialStatus', ...FOREIGNERS);
  // Hong Kong knows permanent residents, not citizens: only a record that says so keeps it.
  const statuses = toOptions(sources.options.hk_residential_status).filter(
    ({ value }) => value !== CITIZEN || sources.initialValues.residentialStatus === CITIZEN,
  );
  return [
    field('text', 'name', texts.full_name_text, ids.NAME, WORDS),
    ...genderAndBirthday(ids),
    citizenship(ids.CITIZENSHIP),
    field('status', 'residentialStatus', texts.residential_status_text, ids.res_status, {
      menuItems: statuses,
    }),
    field('hkid', 'identityNumber', texts.hkid_text, ids.IDENTITY_NUMBER, {
      visible: whenIn('residentialStatus', CITIZEN, PERMANENT_RESIDENT),
    }),
    field('text', 'identityNumber', texts.passport_no_text, ids.IDENTITY_NUMBER, {
      ...CODE,
      visible: foreigners,
    }),
    expiry(
      'passportExpiryDate',
      texts.passport_expiry_date_text,
      ids.PASSPORT_EXP_DATE,
      foreigners,
    ),
    field(
      'confirmation',
      'haveLocalBankAccount',
      texts.local_bank_account_text,
      ids.LOCAL_ACCOUNT,
      { visible: foreigners },
    ),
  ];
}
