/*
 * Lays out the referral history page of active trading: a header, the history itself, and a footer
 * with a button to the redeem route. ReferralHistoryContainer does the loading and chooses the
 * layout. This screen hands it the "at" look and a function that draws a row's explanation as a
 * bottom sheet.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { COUNTRIES } from '@/constants/countries';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useActTranslations, useLocale } from '@/localisation/context';
import { ActHeader } from '@/ui/bars/ActHeader';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { PageWrapper } from '@/ui/wrappers/trade/PageWrapper';

import { HistoryInfoModal } from './HistoryInfoModal';
import { ReferralHistoryContainer } from './ReferralHistoryContainer';

/**
 * The container forwards both props to the V2 list only. For SG it draws the V3 cards, which bring
 * their own sheet, and the footer leaves out its note.
 */
export function ActReferralHistory() {
  const { navigate } = useAppNavigation();
  const styles = useStyles();
  const { appCountry, strings } = useLocale();
  const { promo_note_text } = useActTranslations().promo_history_screen;
  return (
    <PageWrapper product={ProductEnum.ACTIVE_TRADING} edges={['left', 'right']}>
      <ActHeader title={strings.referral_history_screen.screen_caption} />
      <View style={styles.list}>
        <ReferralHistoryContainer
          theme="at"
          infoModal={(row, isVisible, close) => (
            <HistoryInfoModal row={row} isVisible={isVisible} onClose={close} />
          )}
        />
      </View>
      <View style={styles.footer}>
        {appCountry !== COUNTRIES.SG && (
          <ZUITextView variant="Caption1-Reg" color="B03" style={styles.note}>
            {promo_note_text}
          </ZUITextView>
        )}
        <ZUIButton onPress={() => navigate(Routes.REDEEM)}>
          {strings.brand_refresh.redeem_screen.open_cta}
        </ZUIButton>
      </View>
    </PageWrapper>
  );
}

/**
 * `flex: 1` gives the list the height that the footer leaves, so the button stays below the rows.
 */
const useStyles = makeStyles(({ spacing }) => ({
  list: { flex: 1 },
  footer: { gap: spacing.s4, padding: spacing.s4, paddingBottom: spacing.s8 },
  note: { textAlign: 'center' },
}));
