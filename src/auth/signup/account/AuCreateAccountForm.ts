import { HkCreateAccountForm } from './HkCreateAccountForm';

/** Australia asks for the same as Hong Kong. */
export const AuCreateAccountForm = HkCreateAccountForm;
