import { isForeigner } from '@/shared/onboarding/regions';

import { cell, getMeans, labelOf, livesInRegion, readDay } from './cells';
import type { FieldSources, Section } from './fields.types';

export function getFields(sources: FieldSources): Section[] {
  const { labels, userDetails: details, options, countries, view } = sources;
  const texts = labels.personal_detail_screen;
  const status = details.residentialStatus;
  const hasPassport = isForeigner(status);
  const livesHere = livesInRegion(sources);
  const statuses: Partial<Record<string, string>> = options.hk_residential_status;
  const means = getMeans(sources);
  return [
    {
      title: sources.personal_detail_screen.identity_caption,
      openSectionByDefault: true,
      data: [
        [
          cell(texts.full_name_text, details.name),
          cell(view.alias_text, details.aliasName, Boolean(details.aliasName)),
        ],
        [
          cell(hasPassport ? texts.passport_no_text : texts.hkid_text, details.identityNumber),
          cell(texts.date_of_birth_text, readDay(details.dateOfBirth)),
        ],
        [
          cell(texts.gender_text, labelOf(options.gender_options_list, details.gender)),
          cell(texts.citizenship_text, labelOf(countries, details.citizenship)),
        ],
        [
          cell(texts.residential_status_text, statuses[status ?? ''] ?? status),
          cell(texts.passport_expiry_date_text, readDay(details.passportExpiryDate), hasPassport),
        ],
      ],
    },
    {
      title: sources.personal_detail_screen.residential_address_caption,
      data: [
        [cell(texts.unit_number_text, details.unit), cell(texts.street_name_text, details.street)],
        [
          cell(
            texts.city_text,
            details.city,
            Boolean(details.city) && details.city !== details.country,
          ),
          cell(livesHere ? texts.district_text : texts.state_text, details.state),
        ],
        [
          cell(texts.zip_text, details.zip, !livesHere),
          cell(texts.country_text, labelOf(countries, details.country)),
        ],
      ],
    },
    {
      title: view.employment_caption,
      data: [
        [means.status, means.occupation],
        [means.employer, means.sector],
        [means.income, means.assets],
        [means.sources, means.otherSource],
      ],
    },
  ];
}
