/** Which rules a new password keeps. Empty before anything is typed. */
export interface PasswordRules {
  hasMinLength?: boolean;
  hasUpperCaseChar?: boolean;
  hasLowerCaseChar?: boolean;
  hasNumber?: boolean;
  hasSpecialChar?: boolean;
}

const MIN_LENGTH = 8;

/** Letters and digits are those without accents. Anything else is special, a blank too, but not "_". */
export const checkPasswordValidation = (password?: string | null): PasswordRules =>
  password
    ? {
        hasMinLength: password.length >= MIN_LENGTH,
        hasUpperCaseChar: /[A-Z]/.test(password),
        hasLowerCaseChar: /[a-z]/.test(password),
        hasNumber: /[0-9]/.test(password),
        hasSpecialChar: /\W/.test(password),
      }
    : {};
