/*
 * Puts together the onboarding drawer: a side panel that holds a header, the list of steps and a
 * footer. A badge picks the older design, with LegacyDrawerWrapper and a header built here;
 * without one the newer wrapper gets DrawerHeader. The steps and navigateToScreen pass through
 * unchanged to either wrapper, while onClose goes to the panel alone.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ProductEnum } from '@/constants/products';
import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { useActTranslations, useTranslations } from '@/localisation/context';
import { goHome } from '@/onboarding/flow/leave';
import { OnboardingDrawerWrapper as LegacyDrawerWrapper } from '@/onboarding/flow/legacy/OnboardingDrawerWrapper';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectCurrentProduct } from '@/store/user/selectors';
import { TextButton } from '@/ui/press/TextButton';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { lightColors } from '@/ui/theme/tokens';

import { DrawerHeader, testIds } from './DrawerHeader';
import { type DrawerProps, OnboardingDrawerWrapper } from './OnboardingDrawerWrapper';
import { SidePanel } from './SidePanel';

/**
 * Header and footer are left out because the drawer builds both itself; what remains, drawerItems
 * and navigateToScreen, is passed on as list.
 */
interface OnboardingDrawerProps extends Omit<DrawerProps, 'header' | 'footer'> {
  product: ProductEnum;
  /** The older design's drawer has one. */
  badge?: IconComponent;
  onClose: () => void;
}

/** Where the customer stands, with the way back to what is done and the way to the home. */
export function OnboardingDrawer({
  product,
  badge: Badge,
  onClose,
  ...list
}: OnboardingDrawerProps) {
  const dispatch = useAppDispatch();
  // Added to the footer's lower padding, so that the button stays above the system's area at the
  // bottom of the screen.
  const { bottom } = useSafeAreaInsets();
  const texts = useTranslations().drawer_and_flow_screen;
  const { at_drawer_caption } = useActTranslations().onboarding;

  // The footer goes by this product from the store and the title by the product prop, so the two
  // can differ. For ACTIVE_TRADING the footer is false, which React renders as nothing.
  const lastOpenedProduct = useAppSelector(selectCurrentProduct);
  // A product with no entry has an undefined title: the header is still drawn, with its heading
  // empty.
  const titles: Partial<Record<ProductEnum, string>> = {
    [ProductEnum.ACTIVE_TRADING]: Badge ? at_drawer_caption : texts.trade_title,
    [ProductEnum.WEALTH]: texts.wealth_title,
    [ProductEnum.CASH]: texts.cash_title,
    [ProductEnum.ONEOVRA]: texts.one_ovra_title,
  };
  // The brokerage's own steps have "Complete later" instead.
  const footer = lastOpenedProduct !== ProductEnum.ACTIVE_TRADING && (
    <View style={{ paddingTop: spacing.m, paddingBottom: spacing.m + bottom }}>
      <TextButton
        fullWidth
        type="secondary"
        color={lightColors.B07}
        textVariant="subtitle2"
        onPress={() => dispatch(goHome())}
      >
        {texts.home_cta}
      </TextButton>
    </View>
  );
  return (
    <SidePanel onClose={onClose}>
      {Badge ? (
        <LegacyDrawerWrapper
          {...list}
          footer={footer}
          header={
            <View testID={testIds.HEADER_CONTAINER} style={styles.header}>
              <Badge testID={testIds.PORTFOLIO_ICON} />
              <AppText
                role="heading"
                variant="subtitle1"
                color="N.15"
                testID={testIds.PORTFOLIO_NAME}
              >
                {titles[product]}
              </AppText>
            </View>
          }
        />
      ) : (
        <OnboardingDrawerWrapper
          {...list}
          footer={footer}
          header={<DrawerHeader title="OVRA" subtitle={titles[product]} />}
        />
      )}
    </SidePanel>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    padding: spacing.l,
    paddingBottom: 0,
  },
});
