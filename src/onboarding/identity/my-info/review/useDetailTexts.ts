/*
 * Details from the store become pairs of label and text, grouped for the rows of the review. Coded
 * values are looked up in the translated option lists, and one that has no entry is shown as it
 * is.
 */
import { RESIDENTIAL_STATUS } from '@/constants/onboarding';
import { useTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import type { UserDetails } from '@/store/user/records';
import { labelOf } from '@/ui/fields/options';

export interface Detail {
  /**
   * Present even when there is nothing to show; data is then missing.
   */
  label: string;
  data?: string;
}

/** The government's details in words, in the order in which they are shown. */
export function useDetailTexts(details: UserDetails) {
  const { forms, viewEditInfo } = useTranslations();
  const labels = forms.labels.personal_detail_screen;
  const { date, month, year, residentialStatus, passExpiryDate } = details;
  // Decides only whether the identity number is labelled as FIN or as NRIC.
  const isForeigner = residentialStatus === RESIDENTIAL_STATUS.FOREIGN_RESIDENT;
  const detail = (label: string, data?: string): Detail => ({ label, data });
  // Missing parts of the birth date are skipped: 5 and 1990 without a month give "5 1990", and no
  // parts at all give an empty text. The number falls back to uinfin if identityNumber is missing.
  return {
    identity: {
      name: detail(labels.full_name_text, details.name),
      number: detail(
        isForeigner ? labels.fin_text : labels.nric_text,
        details.identityNumber ?? details.uinfin,
      ),
      birth: detail(labels.date_of_birth_text, [date, month, year].filter(Boolean).join(' ')),
      gender: detail(
        labels.gender_text,
        labelOf(forms.options.gender_options_list, details.gender) ?? details.gender,
      ),
      citizenship: detail(labels.citizenship_text, details.citizenship),
      status: detail(
        labels.residential_status_text,
        labelOf(
          forms.labels.identity_upload_screen.residential_status_options_list,
          residentialStatus,
        ) ?? residentialStatus,
      ),
      passExpiry: detail(labels.pass_expiry_date_text, passExpiryDate && getDate(passExpiryDate)),
    },
    address: {
      street: detail(viewEditInfo.address, details.street),
      unit: detail(labels.unit_number_text, details.unit),
      zip: detail(labels.zip_text, details.zip),
      country: detail(labels.country_text, details.country),
    },
  };
}
