import { ic_profile } from './ic_account';
import { ic_account_statements } from './ic_account_statements';
import { ic_acc_investor } from './ic_accredited_investor';
import { ic_alert } from './ic_alert';
import { ic_bank } from './ic_bank';
import { ic_edit_settings } from './ic_edit_settings';
import { ic_language } from './ic_language';
import { ic_login_preferences } from './ic_login_preferences';
import { ic_managed_fund } from './ic_managed_fund';
import { ic_promotions } from './ic_promotions';
import { ic_rate } from './ic_rate';
import { ic_referrals } from './ic_referrals';
import { ic_verification_documents } from './ic_verification_documents';

/** The icons of account and settings entries, which callers pick by name. */
export const settingsIcons = {
  ic_acc_investor,
  ic_account_statements,
  ic_alert,
  ic_bank,
  ic_edit_settings,
  ic_language,
  ic_login_preferences,
  ic_managed_fund,
  ic_profile,
  ic_promotions,
  ic_rate,
  ic_referrals,
  ic_verification_documents,
};
