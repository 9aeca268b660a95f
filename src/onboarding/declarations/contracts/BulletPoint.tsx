/*
 * Lays out a line of an agreement: a number or dot, the text with its links, and an optional
 * tooltip button. Tags in the label become links, and a press on one reports which kind of
 * document it stands for. Opening that document is left to the caller.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Interpolate } from '@/localisation/interpolate';
import { LinkType } from '@/shared/documents/agreementDocuments';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import type { IconSource } from '@/ui/surfaces/ZUIIcon';
import { InlineLink } from '@/ui/text/InlineLink';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

export interface BulletPointProps {
  /** Such as "1."; without it the line has a dot. */
  index?: string;
  /** May carry the tags of `LINK_TAGS`. */
  label: string;
  /**
   * Called without a kind for the plain `Link` tag, so a handler must be ready for undefined.
   */
  onLinkPress?: (kind?: LinkType) => void;
  /**
   * Its presence is what makes the tooltip button appear; `tooltipIcon` alone has no effect.
   */
  onTooltipClick?: () => void;
  tooltipIcon?: IconSource;
  underlineLinks?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Keys are the tag names as the translations write them, so renaming one here means changing the
 * texts as well.
 */
const LINK_TAGS = {
  Link: undefined,
  OpenMarketTerms: LinkType.OPEN_MARKET_TERMS,
  AlpacaCustomerAgreement: LinkType.ALPACA_CUSTOMER_AGREEMENT,
  AlpacaCryptoAgreement: LinkType.ALPACA_CRYPTO_AGREEMENT,
  ThirdPartyAgreement: LinkType.AGREEMENT,
};

/** One line of an agreement. */
export function BulletPoint({
  index,
  label,
  onLinkPress,
  onTooltipClick,
  tooltipIcon,
  underlineLinks,
  style,
}: BulletPointProps) {
  const styles = useStyles();
  // Builds a link for each known tag, whether or not the label has it. Pressing the one for
  // `AlpacaCryptoAgreement`, for example, calls `onLinkPress` with
  // `LinkType.ALPACA_CRYPTO_AGREEMENT`; without a handler the press does nothing.
  const links = Object.fromEntries(
    Object.entries(LINK_TAGS).map(([tag, kind]) => [
      tag,
      <InlineLink key={tag} underlined={underlineLinks} onPress={() => onLinkPress?.(kind)} />,
    ]),
  );
  // An empty `index` also gives the dot.
  return (
    <View style={[styles.line, style]}>
      {index ? (
        <ZUITextView variant="Body2-Reg" color="B03" style={styles.index}>
          {index}
        </ZUITextView>
      ) : (
        <View style={styles.dot} />
      )}
      <ZUITextView variant="Body2-Reg" color="B01" style={styles.label}>
        <Interpolate str={label} components={links} />
      </ZUITextView>
      {onTooltipClick && <ToolTipButton icon={tooltipIcon} onPress={onTooltipClick} />}
    </View>
  );
}

/**
 * Aligning to the top keeps the marker at the first line when the label wraps, and the dot's
 * margin lowers it towards the middle of that line. A radius of 3 on a 6 by 6 box makes it round.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s2 },
  index: { minWidth: spacing.s4 },
  dot: { width: 6, height: 6, borderRadius: 3, marginTop: spacing.s2, backgroundColor: colors.B03 },
  label: { flex: 1 },
}));
