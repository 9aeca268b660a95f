/*
 * Fills a translated text with links to three websites. The two brokers' addresses are constants,
 * while our own is selected from the store, so it can differ by country and language.
 */
import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { ALPACA_WEBSITE, OPEN_MARKETS_WEBSITE } from '@/constants/links';
import { URLS_KEYS } from '@/constants/urlKeys';
import { Interpolate } from '@/localisation/interpolate';
import { openURL } from '@/services/openURL';
import { useAppSelector } from '@/store/hooks';
import { InlineLink } from '@/ui/text/InlineLink';
import { ZUITextView } from '@/ui/text/ZUITextView';

/** Small print with links to our site and to those of the brokers. */
export function BrokersFootnote({ text, testID }: { text: string; testID?: string }) {
  // Selected on render, so the link follows when the store's country or language changes.
  const website = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.OVRA_URL),
  );
  // Makes a link without words of its own. The names it is stored under below must match the tags
  // in `text`.
  const linkTo = (url = '') => <InlineLink underlined onPress={() => openURL(url)} />;
  return (
    <ZUITextView variant="Caption1-Reg" color="B03" testID={testID}>
      <Interpolate
        str={text}
        components={{
          OvraLink: linkTo(website),
          OpenMarketsLink: linkTo(OPEN_MARKETS_WEBSITE),
          AlpacaLink: linkTo(ALPACA_WEBSITE),
        }}
      />
    </ZUITextView>
  );
}
