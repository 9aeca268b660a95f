import type { formsCharts as singapore } from '@/localisation/tables/en-sg/forms-charts';
import type { Changes } from '@/localisation/tables/texts';

export const formsCharts = {
  errors: {
    zip_length_too_short_text: 'This postcode is too short',
    zip_exceeds_max_characters_text: 'This postcode is too long',
    zip_error_text: 'Enter a postcode without full stops',
    tax_information: { tin_mandatory_text: 'We need your TIN for this country' },
  },
} satisfies Changes<typeof singapore>;
