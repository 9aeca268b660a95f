import { CONTACTS } from '@/localisation/region/firm';
import type { settings as singapore } from '@/localisation/tables/en-sg/settings';
import type { Changes } from '@/localisation/tables/texts';

export const settings = {
  settings: {
    email: CONTACTS.au.SUPPORT_EMAIL,
    personal_details_section: {
      support: CONTACTS.au.SUPPORT_EMAIL,
      bottom_info_text:
        'If you would like to edit these details, please get in touch with us via chat or by email at ',
    },
    eddDescription: `Please upload the additional documents that our wealth experts asked for. Questions? Email ${CONTACTS.au.ADVISORY_EMAIL}.`,
  },
  edit_account_details_screen: {
    emailMsg: 'Code sent to email',
    phoneMsg: 'Code sent to mobile number',
  },
  editAccountDetailsOtp: {
    title: 'Code verification',
    enter4DigitOtpForMobile: 'Enter the 4 digit code for mobile',
    enter4DigitOtpForEmail: 'Enter the 4 digit code  for email',
    otpError: 'Code must be a 4 digit numeric.',
    otpSentSuccessfully: 'Code sent successfully!',
  },
  trustedContactDetails: {
    country: 'Country',
    country_placeholder: 'Select a country',
    postalCode: 'Postcode',
    postalCodeOptional: 'Postcode (optional)',
  },
  errors: { trusted_contact_screen: { postal_text: 'Enter a postcode' } },
  tax_answers: { above_country_text: 'above country' },
} satisfies Changes<typeof singapore>;
