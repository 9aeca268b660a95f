/*
 * Sets out the warning in three paragraphs: one with highlighted words, one with the support
 * address as a link, and a greyer disclaimer. The texts follow the language, while the address and
 * its link come from the country's constants.
 */
import { useLocale } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { openURL } from '@/services/openURL';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

/** What a customer takes on with REITs alone. */
export function RiskWarningPopupContent() {
  const { spacing } = useTheme();
  const { strings, countryConstants } = useLocale();
  const { SUPPORT_EMAIL, SUPPORT_EMAIL_LINK } = countryConstants;
  // Has no text of its own here; it is handed to `Interpolate` as the component named `link`.
  // `void` marks the promise of `openURL` as deliberately not awaited.
  const link = (
    <ZUITextView
      role="link"
      variant="Sub3-Semi"
      color="B07"
      onPress={() => void openURL(SUPPORT_EMAIL_LINK)}
    />
  );
  return (
    <>
      <ZUITextView variant="Body2-Reg">
        <Interpolate
          str={strings.confirmationPopup.warningText1}
          components={{ highlight: <ZUITextView variant="Sub3-Semi" /> }}
        />
      </ZUITextView>
      <ZUITextView variant="Body2-Reg" style={{ marginVertical: spacing.s2 }}>
        <Interpolate
          str={strings.confirmationPopup.warningText2}
          values={{ email: SUPPORT_EMAIL }}
          components={{ link }}
        />
      </ZUITextView>
      <ZUITextView variant="Body2-Reg" color="B03">
        {strings.portfolio.changeRiskTimeDisclaimer}
      </ZUITextView>
    </>
  );
}
