import { View } from 'react-native';

import { Bank } from '@/forms-charts/icons/Bank';
import { useEgiroEnabled } from '@/funding/recurring/egiro/useEgiroEnabled';
import { BankDrawing } from '@/funding/withdrawals/banks/BankDrawing';
import { useTranslations } from '@/localisation/context';
import { ZelBanner } from '@/ui/feedback/ZelBanner';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { bankListTestIDs as ids } from './testIds';

interface NewBankListEmptyViewProps {
  onLinkAccountPress: () => void;
  /** Left out where nobody has such an account. */
  onAddSrsAccountPress?: () => void;
  testID?: string;
}

export function NewBankListEmptyView({
  onLinkAccountPress,
  onAddSrsAccountPress,
  testID = ids.EMPTY_VIEW,
}: NewBankListEmptyViewProps) {
  const styles = useStyles();
  const { isEgiroEnabled } = useEgiroEnabled();
  const texts = useTranslations().brand_refresh.bank_details_screen.empty_view;
  return (
    <View testID={testID} style={styles.column}>
      <BankDrawing width={96} height={105} />
      <TextView role="heading" variant="Body-Bolder-Lg" style={styles.centred}>
        {texts.title}
      </TextView>
      <TextView color="materialOnSurfaceVariant" style={[styles.centred, styles.description]}>
        {texts.description}
      </TextView>
      {isEgiroEnabled && (
        <ZelBanner
          tone="primary"
          layout="full"
          font="default"
          icon={Bank}
          primaryText={texts.account_card.caption}
          descriptionText={texts.account_card.description}
          containerStyle={styles.banner}
          testID={ids.LINK_ACCOUNT_BANNER}
          onNavCtaPress={onLinkAccountPress}
        />
      )}
      {onAddSrsAccountPress && (
        <ZelBanner
          tone="neutral"
          layout="full"
          font="default"
          icon={Bank}
          primaryText={texts.srs_account_card.caption}
          descriptionText={texts.srs_account_card.description}
          containerStyle={styles.banner}
          testID={ids.ADD_SRS_ACCOUNT_BANNER}
          onNavCtaPress={onAddSrsAccountPress}
        />
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  column: { alignItems: 'center', gap: spacing.s2, paddingTop: spacing.s10 },
  centred: { textAlign: 'center' },
  description: { marginBottom: spacing.s6, paddingHorizontal: spacing.s6 },
  banner: { width: '100%' },
}));
