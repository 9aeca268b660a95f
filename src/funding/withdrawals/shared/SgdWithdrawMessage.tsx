/*
 * Shows a translated notice in an info banner; the caller decides when it appears and may adjust
 * its style.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { SgdWithdrawMessageTestIDs as testIds } from './testIds';

/** Says that the money is converted to Singapore dollars. */
export function SgdWithdrawMessage({ style }: { style?: StyleProp<ViewStyle> }) {
  // Passed to the banner as an element, not a string, so the text carries a test id of its own.
  const { sgd_withdraw_text } = useTranslations().withdraw_funds_screen.sgd_withdraw_info_section;
  return (
    <ZUIBanner
      showInfoIcon
      testID={testIds.CONTAINER}
      style={style}
      text={<ZUITextView testID={testIds.TEXT}>{sgd_withdraw_text}</ZUITextView>}
    />
  );
}
