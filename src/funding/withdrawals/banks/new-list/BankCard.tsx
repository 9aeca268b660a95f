/*
 * Draws one bank account as a card with a pressable head and, once the number is known, a foot
 * with the full number and a copy button. The head gathers the logo, name, verified mark and
 * badges, which are worked out from the mandate and the verification. The card keeps no state and
 * does no copying or navigating itself; presses go to the caller's handlers.
 */
import { View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { Clock } from '@/forms-charts/icons/Clock';
import { Copy } from '@/forms-charts/icons/Copy';
import { LightningFilled } from '@/forms-charts/icons/LightningFilled';
import { ShieldCheckFilled } from '@/forms-charts/icons/ShieldCheckFilled';
import { WarningTriangle } from '@/forms-charts/icons/WarningTriangle';
import { BankImage } from '@/funding/add-funds/method/BankImage';
import type { EgiroBankAccount } from '@/funding/recurring/store/egiroSlice';
import { EgiroExpiryStatus } from '@/funding/recurring/store/egiroStatuses';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { SRSTag } from '@/shared/portfolios/SRSTag';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { bankCardTestIDs as ids } from './testIds';
import { VerifiedCoachMark } from './VerifiedCoachMark';

interface BankCardProps {
  bankName: string;
  logoUrl?: string;
  /** Unknown while the account is being linked. */
  accountNumber?: string;
  /**
   * Governs three things: the mark beside the name, the unverified badge, and whether the coach
   * mark may appear.
   */
  isVerified: boolean;
  isSrs?: boolean;
  /** The order by which we may collect from the account. */
  mandate?: EgiroBankAccount;
  /**
   * Has an effect only on a verified account, since the coach mark belongs to the verified mark.
   */
  showCoachMark?: boolean;
  /** Without it the card can only be read. */
  onPress?: () => void;
  /**
   * The caller does the copying and already knows the number, so none is passed.
   */
  onCopy?: () => void;
  /**
   * Identifies the whole card, while the ids inside it are the same for each card. A test must
   * look within one card to tell them apart.
   */
  testID: string;
}

/** One of the customer's accounts, and how far it can be used. */
export function BankCard({
  bankName,
  logoUrl,
  accountNumber,
  isVerified,
  isSrs = false,
  mandate,
  showCoachMark = false,
  onPress,
  onCopy,
  testID,
}: BankCardProps) {
  const styles = useStyles();
  const { general, bank_accounts: texts } = useTranslations();
  // The copy button lies outside the pressable head, so copying doesn't open the account. The head
  // shows only the last four characters, so 123456789 reads ••6789, and the foot shows them all.
  // Badges are drawn only with a mandate or for an unverified account, which spares a verified
  // account without a mandate an empty row and its gap. The caret appears only if a press leads
  // somewhere.
  return (
    <View testID={testID} style={styles.card}>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        scaleOnPress={false}
        testID={ids.CONTAINER}
        style={styles.head}
        onPress={onPress}
      >
        <View style={styles.logo} testID={ids.BANK_LOGO}>
          <BankImage source={{ uri: logoUrl }} />
        </View>
        <View style={styles.texts}>
          <View style={styles.row}>
            <TextView variant="Body-Bolder-Md" testID={ids.BANK_NAME} style={styles.shrink}>
              {bankName}
            </TextView>
            {isVerified && (
              <View role="img" aria-label={general.verified_text} testID={ids.BANK_VERIFIED_ICON}>
                <ZUIIcon source={ShieldCheckFilled} size={16} color="systemPositivePositive" />
              </View>
            )}
            {isSrs && <SRSTag />}
          </View>
          {accountNumber && (
            <TextView
              variant="Body-Regular-Sm"
              color="materialOnSurfaceVariant"
              testID={ids.BANK_ACC_NO_ENDING}
            >
              {`••${accountNumber.slice(-4)}`}
            </TextView>
          )}
          {(mandate || !isVerified) && <Badges mandate={mandate} isVerified={isVerified} />}
        </View>
        {onPress && <ZUIIcon source={CaretRight} size={16} color="materialOnSurfaceVariant" />}
      </AnimatedRipple>
      {showCoachMark && isVerified && <VerifiedCoachMark />}
      {accountNumber && (
        <View style={styles.foot}>
          <TextView testID={ids.ACCOUNT_NUMBER} style={styles.fill}>
            {accountNumber}
          </TextView>
          <ZUIIconButton
            icon={Copy}
            size={20}
            hitSlop={12}
            iconColor="primaryPrimary"
            aria-label={interpolate(texts.copy_label, { number: accountNumber })}
            onPress={onCopy}
          />
        </View>
      )}
    </View>
  );
}

/**
 * Turns the state of the mandate and of the verification into badges. Both can apply at once: an
 * unverified account whose mandate expires soon, with a message, gets the instant badge, the
 * unverified badge and a critical expiry badge.
 */
function Badges({ mandate, isVerified }: Pick<BankCardProps, 'mandate' | 'isVerified'>) {
  const styles = useStyles();
  const texts = useTranslations().bank_accounts;
  // Without a mandate both comparisons are false, as undefined matches neither status.
  const isExpired = mandate?.expiryStatus === EgiroExpiryStatus.Expired;
  const isExpiring = mandate?.expiryStatus === EgiroExpiryStatus.ExpiringSoon;
  // Pending linking takes the place of all other badges, so an account that is unverified as well
  // shows just this one.
  if (mandate?.isLinkingPending)
    return (
      <View style={styles.badges} testID={ids.BADGE_CONTAINER}>
        <ZelBadge
          tone="secondary"
          icon={Clock}
          text={texts.linking_badge}
          testID={ids.BANK_BADGE}
        />
      </View>
    );
  // An expired mandate loses the instant badge but keeps its expiry message, in the critical tone
  // with a warning icon. One that expires soon has the same warning and still counts as instant.
  // In any other status the message is shown in the default tone without an icon. The instant and
  // unverified badges share a test id, so a lookup by it can find two.
  return (
    <View style={styles.badges} testID={ids.BADGE_CONTAINER}>
      {mandate && !isExpired && (
        <ZelBadge
          tone="primary"
          icon={LightningFilled}
          text={texts.instant_badge}
          testID={ids.BANK_BADGE}
        />
      )}
      {!isVerified && (
        <ZelBadge
          tone="secondary"
          icon={Clock}
          text={texts.unverified_badge}
          testID={ids.BANK_BADGE}
        />
      )}
      {mandate?.expiryMessage ? (
        <ZelBadge
          tone={isExpired || isExpiring ? 'critical' : 'default'}
          icon={isExpired || isExpiring ? WarningTriangle : undefined}
          text={mandate.expiryMessage}
          testID={ids.BANK_ACC_EXPIRY}
        />
      ) : null}
    </View>
  );
}

/**
 * The logo is held at the top while the rest of the head is centred, so it stays beside the name
 * when badges wrap onto more lines. The negative outline offset draws the outline inside the
 * head's edge. The name may shrink, which leaves room for the mark and the tag next to it.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    borderWidth: 1,
    borderColor: colors.materialOutlineVariant,
    borderRadius: radius.m,
    backgroundColor: colors.materialSurfaceBright,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s3,
    borderRadius: radius.m,
    outlineOffset: -2,
  },
  logo: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    borderWidth: 1,
    borderColor: colors.materialOutlineVariant,
    borderRadius: radius.m,
  },
  texts: { flex: 1, gap: spacing.s1 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.s1 },
  shrink: { flexShrink: 1 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s1 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: spacing.s3,
    paddingVertical: spacing.s3,
    borderTopWidth: 1,
    borderColor: colors.materialOutlineVariant,
  },
  fill: { flex: 1 },
}));
