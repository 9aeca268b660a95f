/** What fields say about their values. */
export const validation = {
  errors: {
    add_funds: { invalid_decimal_format_text: 'Enter an amount with up to 2 decimal places' },
    email_text: 'Enter a valid email address',
    invalid_characters_error: 'Use English letters, numbers and symbols only',
    invalid_characters_text: 'Invalid characters',
    invalid_name_error: 'Enter a valid name',
    personal_detail: {
      dob_format_text: 'Enter the date as DD/MM/YYYY',
      invalid_date_text: 'Enter a valid date',
      required_text: 'Required',
    },
    required_text: 'Required',
    session_expired_text: 'Your session is expired. Please login again to continue',
    unknown_error_text: 'Something went wrong. Please try again.',
  },
  /** The checklist below a new password, in this order. */
  password_validation: [
    { key: 'hasMinLength', title: '8 characters' },
    { key: 'hasUpperCaseChar', title: '1 uppercase letter' },
    { key: 'hasLowerCaseChar', title: '1 lowercase letter' },
    { key: 'hasNumber', title: '1 number' },
    { key: 'hasSpecialChar', title: '1 special character' },
  ],
};
