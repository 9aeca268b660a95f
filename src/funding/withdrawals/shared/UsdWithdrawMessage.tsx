import type { StyleProp, ViewStyle } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { Routes } from '@/constants/routes';
import { URLS_KEYS } from '@/constants/urlKeys';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { UsdWithdrawMessageTestIDs as testIds } from './testIds';

interface UsdWithdrawMessageProps {
  /** The account that is chosen doesn't take Singapore dollars. */
  showSgdWithdrawalWarning?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Warns of what banks charge for receiving US dollars. */
export function UsdWithdrawMessage({
  showSgdWithdrawalWarning = false,
  style,
}: UsdWithdrawMessageProps) {
  const { navigate } = useAppNavigation();
  const texts = useTranslations().withdraw_funds_screen.usd_withdraw_info_section;
  const url = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.FAQ_BANK_WITHDRAWAL_CHARGES),
  );
  const openCharges = () => navigate(Routes.FAQ, { url });
  return (
    <ZUIBanner
      showInfoIcon
      testID={testIds.CONTAINER}
      style={style}
      text={
        <ZUITextView testID={testIds.TEXT}>
          <Interpolate
            str={
              showSgdWithdrawalWarning
                ? texts.usd_withdraw_without_sgd_text
                : texts.usd_withdraw_text
            }
            components={{
              Link: (
                <ZUITextView role="link" color="B07" suppressHighlighting onPress={openCharges} />
              ),
            }}
          />
        </ZUITextView>
      }
    />
  );
}
