/*
 * Pairs the statement texts with field names by position and gives each its number, so the first
 * text becomes `agreements` with index "1." and the fourth `confirmAgreement` with "4.".
 * Reordering the translations without the names would attach a text to the wrong field and link.
 */
import type { FunctionComponent } from 'react';

import type { FieldConfig } from '@/forms-charts/form/FastField';
import {
  BulletPoint,
  type BulletPointProps,
} from '@/onboarding/declarations/contracts/BulletPoint';
import { LinkType } from '@/shared/documents/agreementDocuments';

interface AgreementFieldsInput {
  /** The four statements. */
  agreements: readonly string[];
  onLinkPress: (kind?: LinkType) => void;
  line?: FunctionComponent<BulletPointProps>;
}

/** The numbered statements that a customer of the brokerage signs. They take no input. */
export const getAgreementFields = ({
  agreements,
  onLinkPress,
  line = BulletPoint,
}: AgreementFieldsInput): FieldConfig[] =>
  [
    { name: 'agreements', onLinkPress },
    {
      name: 'nonProfessionalAgreement',
      // Fixes the kind, whatever the line passes; the first statement hands on the kind it is
      // given.
      onLinkPress: () => onLinkPress(LinkType.NON_PROFESSIONAL_SUBSCRIBER),
    },
    { name: 'w8BenForm' },
    { name: 'confirmAgreement' },
  ].map((field, place) => ({
    ...field,
    component: line,
    index: `${place + 1}.`,
    label: agreements[place],
    memoDependancies: [agreements[place]],
  }));
