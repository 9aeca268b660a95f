import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useLocale, useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { ConfirmPopup } from '@/onboarding/identity/upload/ConfirmPopup';
import { openURL } from '@/services/openURL';
import { showToast } from '@/ui/feedback/showToast';
import { CopyText } from '@/ui/press/CopyText';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

export interface NoticeProps {
  visible: boolean;
  onDismiss: () => void;
  onSubmit: () => void;
}

/** Tells somebody with a licence where to send their employer's consent. */
export function EmploymentConsentLetterPopup({ visible, onDismiss, onSubmit }: NoticeProps) {
  const { countryConstants, strings } = useLocale();
  const { general, regulatory_information_screen: texts } = strings;
  const { SUPPORT_EMAIL: email, SUPPORT_EMAIL_LINK: emailLink } = countryConstants;
  const styles = useStyles();
  return (
    <ConfirmPopup
      modalVisible={visible}
      dismissText={general.dismiss_cta}
      submitText={general.next_cta}
      bodyStyles={styles.body}
      onDismiss={onDismiss}
      onSubmit={onSubmit}
    >
      <ZUITextView role="heading" variant="Price4-Reg" color="B01">
        {texts.consent_letter_heading_text}
      </ZUITextView>
      <Address value={email}>
        <Interpolate
          str={texts.email_link_text}
          values={{ email }}
          components={{
            parentComponent: <ZUITextView variant="Body2-Reg" color="B01" />,
            highlightComponent: (
              <ZUITextView
                role="link"
                variant="Body2-Reg"
                color="B07"
                style={styles.link}
                onPress={() => void openURL(emailLink)}
              />
            ),
          }}
        />
      </Address>
      <Address value={texts.mail_address_text}>
        <ZUITextView variant="Body2-Reg" color="B01">
          {`${texts.mail_text} ${texts.mail_address_text}`}
        </ZUITextView>
      </Address>
      <ZUITextView variant="Caption1-Reg" color="B03">
        {texts.consent_letter_description_text}
      </ZUITextView>
    </ConfirmPopup>
  );
}

function Address({ value, children }: { value: string; children: ReactNode }) {
  const { general } = useTranslations();
  const { isDark } = useTheme();
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.words}>{children}</View>
      <CopyText
        value={value}
        textLabel={general.copy_cta}
        theme={isDark ? 'dark' : 'light'}
        onCopy={() => showToast(general.copied_text, { bottomOffset: 40 })}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  body: { gap: spacing.s3 },
  // A copy control reaches far: in lower rows a press on the first would copy the second.
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  words: { flex: 1 },
  link: { textDecorationLine: 'underline' },
}));
