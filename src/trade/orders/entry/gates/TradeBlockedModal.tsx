import { useActTranslations, useLocale } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { openURL } from '@/services/openURL';
import { NoticeSheet } from '@/trade/security/components/NoticeSheet';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { CircledCross } from './CircledCross';

/** Sends a customer whose trading is blocked to the support. */
export function TradeBlockedModal(sheet: { isVisible: boolean; onDismiss: () => void }) {
  const { colors } = useTheme();
  const { trade_blocked_modal: texts, general } = useActTranslations();
  const { SUPPORT_EMAIL, SUPPORT_EMAIL_LINK } = useLocale().countryConstants;
  return (
    <NoticeSheet
      {...sheet}
      picture={<CircledCross size={64} color={colors.R01} stroke={colors.R02} />}
      title={texts.title_text}
      description={
        <Interpolate
          str={texts.message_text}
          values={{ email: SUPPORT_EMAIL }}
          components={{
            Email: (
              <ZUITextView
                role="link"
                color="B07"
                onPress={() => void openURL(SUPPORT_EMAIL_LINK)}
              />
            ),
          }}
        />
      }
      buttonText={general.okay_cta}
    />
  );
}
