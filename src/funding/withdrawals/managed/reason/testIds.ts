import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  WITHDRAWAL_REASONS: 'withdrawal_reasons',
  OTHER_REASON: 'other_reason',
  HEADING_SECTION: 'heading_section',
  HEADING: 'heading',
  KNOW_MORE_CTA: 'know_more_cta',
  FEEDBACK_INPUT: 'feedback_input',
  DISCLAIMER_TEXT: 'disclaimer_text',
  WITHDRAWAL_REASON_SECTION: 'withdrawal_reason_section',
  WITHDRAW_CTA: 'withdraw_cta',
});
