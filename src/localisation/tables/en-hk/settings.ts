import { CONTACTS } from '@/localisation/region/firm';
import type { settings as singapore } from '@/localisation/tables/en-sg/settings';
import type { Changes } from '@/localisation/tables/texts';

export const settings = {
  editAccountDetails: { country: 'Country / Region' },
  editAccountDetailsOtp: {
    emailSuccessMsg: 'Email updated',
    mobileSuccessMsg: 'Mobile number updated',
  },
  referral_history_screen: { no_code_text: 'No invitation/redemption code applied' },
  referral_program_screen: {
    screen_caption: 'Invitation Program',
    referral_reward_caption: 'Invite now and be rewarded!',
    referral_detail_text:
      'Use your unique invitation code and invite your friends to Ovra. Be rewarded for each friend who signs up. Once your friend makes the first deposit, the bonus will be credited to your account within 7 business days after the lock-in period. For any questions or concerns please refer to the <termsComponent>Terms & Conditions</termsComponent> or get in touch with our Wealth Expert.',
  },
  settings: {
    referralCode: 'Your invitation code',
    referralLink: 'Your invitation link',
    // With a place where large text may go on in the next line.
    addReferralCode: 'Invitation/\u200BRedemption code',
    referral: 'Invitations',
    accreditedInvestor: 'Opt in as Professional Investor',
    accredited: 'Professional',
    accreditedInvestorPopupText:
      'You have requested to opt in as a Professional Investor. Once you have spoken with our wealth advisors, your application will be processed',
    accreditesInvestorDescription:
      'Professional investors can invest in products that aren’t open to everyone and get personal advice. Schedule a call with your wealth advisor to find out more.',
    referralMessageStart:
      'I invest my money using Ovra, you should try it as well. Use my invitation code: ',
    email: CONTACTS.hk.SUPPORT_EMAIL,
    personal_details_section: { support: CONTACTS.hk.SUPPORT_EMAIL },
    eddDescription: `Please upload the additional documents that our wealth experts asked for. Questions? Email ${CONTACTS.hk.ADVISORY_EMAIL}.`,
  },
  settings_screen: { referrals_section: { referrals_caption: 'Invitations' } },
  brand_refresh: {
    app_preferences_screen: {
      push_notification: { description: 'Funds, portfolios and news about your account' },
    },
  },
  monthlyStatement: { statementMoneyInfo: 'Amounts shown in HKD unless otherwise stated' },
} satisfies Changes<typeof singapore>;
