/*
 * Explains in a bottom sheet whom the service isn't available to, with a list of points and a way
 * to reach support. Visibility belongs to the parent, which passes it in and hides the sheet
 * through `onDismiss`. The bold part and the support link are styled elements handed to the
 * helpers that place them in the translated text.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { BulletPoint } from '@/onboarding/declarations/contracts/BulletPoint';
import { SupportText } from '@/onboarding/declarations/tax/SupportText';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

/** Who counts as a US person. */
export function TaxResidencyPopup(sheet: { isVisible: boolean; onDismiss: () => void }) {
  // Each line of the list is also its React key, so no translation may repeat a line.
  const texts = useTranslations().sign_contract_screen.tax_residency_modal;
  const { spacing } = useTheme();
  return (
    <ZUIBottomSheet {...sheet} title={texts.caption}>
      <View style={{ gap: spacing.s3 }}>
        <ZUITextView variant="Body2-Reg" color="B01">
          <Interpolate
            str={texts.service_unavailable_text}
            components={{ Bold: <ZUITextView variant="Sub3-Semi" color="B01" /> }}
          />
        </ZUITextView>
        {texts.service_unavailable_text_list.map((line) => (
          <BulletPoint key={line} label={line} />
        ))}
        <ZUITextView variant="Sub3-Semi" color="B01">
          <SupportText
            text={texts.contact_support_text}
            link={<ZUITextView variant="Sub3-Semi" color="B07" />}
          />
        </ZUITextView>
      </View>
    </ZUIBottomSheet>
  );
}
