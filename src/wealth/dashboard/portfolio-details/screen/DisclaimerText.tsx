import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { ZUITextView } from '@/ui/text/ZUITextView';

/** Until the sheet has gone, in milliseconds. */
const CLOSING_TIME = 300;

interface DisclaimerTextProps {
  disclaimerText: string;
  learnMoreLink?: string;
  hidePopup: () => void;
}

/** The note on portfolios of one kind, which may lead to their strategy. */
export function DisclaimerText({ disclaimerText, learnMoreLink, hidePopup }: DisclaimerTextProps) {
  const { navigate } = useAppNavigation();
  const title = useTranslations().select_portfolio_new.investment_header;
  const learnMore = () => {
    hidePopup();
    setTimeout(
      () => navigate(Routes.WEBVIEW, { webViewUrl: learnMoreLink ?? '', title, isBlogUrl: true }),
      CLOSING_TIME,
    );
  };
  return (
    <ZUITextView variant="Body2-Reg">
      <Interpolate
        str={disclaimerText}
        components={{
          link: <ZUITextView role="link" variant="Body2-Reg" color="B07" onPress={learnMore} />,
        }}
      />
    </ZUITextView>
  );
}
