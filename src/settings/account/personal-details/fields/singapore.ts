import { RESIDENTIAL_STATUS } from '@/constants/onboarding';

import { cell, getMeans, labelOf, livesInRegion, readDay } from './cells';
import type { FieldSources, Section } from './fields.types';

const { FOREIGN_RESIDENT, FOREIGN_RESIDENT_OUTSIDE } = RESIDENTIAL_STATUS;

export function getFields(sources: FieldSources): Section[] {
  const { labels, fromMyInfo, userDetails: details, countries, view } = sources;
  const texts = labels.personal_detail_screen;
  const status = details.residentialStatus;
  const livesHere = livesInRegion(sources);
  const numberText =
    status === FOREIGN_RESIDENT_OUTSIDE
      ? texts.passport_no_text
      : status === FOREIGN_RESIDENT
        ? texts.fin_text
        : texts.nric_text;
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
          cell(numberText, details.identityNumber),
          cell(texts.date_of_birth_text, readDay(details.dateOfBirth)),
        ],
        [
          cell(texts.gender_text, labelOf(sources.options.gender_options_list, details.gender)),
          cell(texts.citizenship_text, labelOf(countries, details.citizenship)),
        ],
        [
          cell(
            texts.residential_status_text,
            labelOf(labels.identity_upload_screen.residential_status_options_list, status),
          ),
          cell(
            texts.pass_expiry_date_text,
            readDay(details.passExpiryDate),
            status === FOREIGN_RESIDENT,
          ),
        ],
      ],
    },
    {
      title: sources.personal_detail_screen.residential_address_caption,
      data: [
        [cell(texts.street_name_text, details.street)],
        [
          // Where the government knows of no unit, there is none.
          cell(texts.unit_number_text, details.unit, !fromMyInfo || Boolean(details.unit)),
          cell(texts.zip_text, details.zip),
        ],
        [
          cell(texts.city_text, details.city, !livesHere),
          cell(texts.state_text, details.state, !livesHere && Boolean(details.state)),
        ],
        [cell(texts.country_text, labelOf(countries, details.country))],
      ],
    },
    {
      title: view.employment_caption,
      data: [
        [means.status, means.occupation],
        [means.employer, means.position],
        [means.sector],
        [means.address],
        [means.income, means.assets],
        [means.sources, means.otherSource],
      ],
    },
  ];
}
