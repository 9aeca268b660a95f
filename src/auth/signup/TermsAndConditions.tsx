import { getContractViewLinks } from '@/app/init/store/selectors';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { openURL } from '@/services/openURL';
import { useAppSelector } from '@/store/hooks';
import { ZUITextView } from '@/ui/text/ZUITextView';

interface TermsAndConditionsProps {
  /** Called besides opening the page. */
  onTermsClick?: () => void;
  onPrivacyClick?: () => void;
  testID?: string;
}

/** What somebody agrees to by signing up. */
export function TermsAndConditions({
  onTermsClick,
  onPrivacyClick,
  testID,
}: TermsAndConditionsProps) {
  const { terms_text: text } = useTranslations().sign_up_screen;
  const { termsAndConditions = '', privacyPolicy = '' } = useAppSelector(getContractViewLinks);
  const linkTo = (url: string, onClick?: () => void) => (
    <ZUITextView
      role="link"
      variant="Caption1-Semi"
      color="B07"
      onPress={() => {
        onClick?.();
        void openURL(url);
      }}
    />
  );
  return (
    <ZUITextView variant="Caption1-Reg" color="B03" testID={testID} style={{ textAlign: 'center' }}>
      <Interpolate
        str={text}
        components={{
          terms: linkTo(termsAndConditions, onTermsClick),
          privacy: linkTo(privacyPolicy, onPrivacyClick),
        }}
      />
    </ZUITextView>
  );
}
