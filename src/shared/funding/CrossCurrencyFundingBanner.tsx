import { View } from 'react-native';

import { CURRENCIES } from '@/constants/countries';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { ArrowsLeftRight } from '@/forms-charts/icons/ArrowsLeftRight';
import { IconContainer } from '@/forms-charts/icons/IconContainer';
import { useTranslations } from '@/localisation/context';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

const ids = addPackage({
  CONTAINER: 'cross_currency_funding_banner_container',
  TITLE: 'cross_currency_funding_banner_title',
  DESCRIPTION: 'cross_currency_funding_banner_description',
  PRIMARY_BUTTON: 'cross_currency_funding_banner_primary_button',
  SECONDARY_BUTTON: 'cross_currency_funding_banner_secondary_button',
});

interface CrossCurrencyFundingBannerProps {
  isVisible: boolean;
  onDismiss: () => void;
  onPrimaryPress: () => void;
  onSecondaryPress?: () => void;
  /** Only money that comes from outside can be sent in US dollars instead. */
  isInternalTransfer?: boolean;
}

/** Whether money that the customer has already is asked about before it goes there. */
export const isCrossCurrency = (currency: string, target: { type: string } | undefined) =>
  currency === CURRENCIES.SGD && target?.type === PORTFOLIO_TYPES.PLOVA_GUARANTEED_USD;

/** Asks before Singapore dollars go into a portfolio whose return is guaranteed in US dollars. */
export function CrossCurrencyFundingBanner(props: CrossCurrencyFundingBannerProps) {
  const styles = useStyles();
  const texts = useTranslations().cross_currency_funding_banner;
  return (
    <ZelBottomSheetModal
      isVisible={props.isVisible}
      label={texts.title}
      onDismiss={props.onDismiss}
    >
      <View testID={ids.CONTAINER} style={styles.content}>
        <IconContainer icon={ArrowsLeftRight} size={60} iconSize={32} style={styles.drawing} />
        <TextView testID={ids.TITLE} variant="Headline-Bolder-Md" style={styles.text}>
          {texts.title}
        </TextView>
        <TextView testID={ids.DESCRIPTION} variant="Body-Regular-Md" style={styles.text}>
          {texts.description}
        </TextView>
        <ZUIButton testID={ids.PRIMARY_BUTTON} uppercase onPress={props.onPrimaryPress}>
          {texts.primary_cta}
        </ZUIButton>
        {props.isInternalTransfer === false && (
          <ZUIButton
            testID={ids.SECONDARY_BUTTON}
            variant="outlined"
            uppercase
            onPress={props.onSecondaryPress}
          >
            {texts.secondary_cta}
          </ZUIButton>
        )}
      </View>
    </ZelBottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing.s4 },
  drawing: { alignSelf: 'center' },
  text: { textAlign: 'center' },
}));
