/*
 * Shows a security's logo in a rounded square, with the ticker's first letter standing in until
 * the picture has loaded. The address is built from ticker and country, and the component
 * remembers which address finished loading. Addresses answered with a 403 go into a set shared by
 * all instances for as long as the module lives, so later renders don't ask for them again.
 */
import { memo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { IS_BUILD_FOR_STORE } from '@/constants/build';
import { TICKER_LOGO_URL } from '@/constants/links';
import { FillingPicture } from '@/ui/images/FillingPicture';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const BASE_URL = IS_BUILD_FOR_STORE ? TICKER_LOGO_URL.PROD : TICKER_LOGO_URL.STAGING;

/** Addresses of securities that have no logo. */
const withoutLogo = new Set<string>();

/**
 * 'aapl' with 'us' gives a path ending in /icon_AAPL_US. If either is empty there is no address,
 * and no picture is requested.
 */
const logoOf = (ticker: string, country: string) =>
  ticker && country
    ? `${BASE_URL}/icon_${ticker.toUpperCase()}_${country.toUpperCase()}`
    : undefined;

interface TickerLogoViewProps {
  ticker?: string;
  country?: string;
  size?: number;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The logo of a security; the first letter of its ticker until there is one. */
export const TickerLogoView = memo(function TickerLogoView({
  ticker = '',
  country = '',
  size = 32,
  containerStyle,
  testID,
}: TickerLogoViewProps) {
  const styles = useStyles();
  // Holds the loaded address and not a flag. When the same instance gets another ticker, the
  // comparison below fails in that very render, so the old state needs no reset.
  const [loaded, setLoaded] = useState<string>();
  const address = logoOf(ticker, country);
  // The first check matters when there is no address: undefined would equal undefined, and the
  // letter would vanish with no picture to replace it.
  const isLoaded = loaded !== undefined && loaded === address;
  return (
    <View
      testID={testID}
      aria-hidden
      style={[
        styles.logo,
        { width: size, height: size },
        isLoaded ? styles.picture : styles.waiting,
        containerStyle,
      ]}
    >
      {!isLoaded && (
        <ZUITextView variant="Hline2-Wide" maxFontSizeMultiplier={1}>
          {ticker.charAt(0).toUpperCase()}
        </ZUITextView>
      )}
      {address && !withoutLogo.has(address) && (
        <FillingPicture
          uri={address}
          onLoad={() => setLoaded(address)}
          onError={(message) => {
            // Any other failure may pass.
            if (/\b403\b/.test(message)) withoutLogo.add(address);
          }}
        />
      )}
    </View>
  );
});

const useStyles = makeStyles(({ colors, radius }) => ({
  logo: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
  },
  /** Cut to shape only where there is something to cut: browsers feel it in long lists. */
  picture: { overflow: 'hidden' },
  waiting: { borderWidth: 1, borderColor: colors.B06, backgroundColor: colors.W02 },
}));
