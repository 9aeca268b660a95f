/*
 * Presents one product line, named by the route's parameter, and lets the customer begin its
 * steps, read about its benefits or go back. The product selects an entry of PRODUCT_LINES, which
 * supplies the logo, the icons and the key to the translated texts. The three buttons below the
 * picture go through one wrapper that logs the press before acting. Loading the page is logged as
 * well, with the same product and flow type.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { OnboardingRoutes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { FeatureList } from '@/onboarding/flow/common/FeatureList';
import { PRODUCT_LINES, toProductLine } from '@/onboarding/flow/common/productLines';
import { useFlowTypeLabel } from '@/onboarding/flow/common/useFlowTypeLabel';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useExtensionOnboarding } from '@/shared/onboarding/useExtensionOnboarding';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { PageCross } from '@/ui/press/PageCross';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { BenefitsSheet } from './BenefitsSheet';
import { LOG_EVENTS } from './events';
import { Hills } from './Hills';

const testIds = addPackage({
  INTRO_CONT: 'intro_container',
  BG: 'background_image',
  LOGO: 'logo',
  TITLE: 'title',
  DESC: 'description',
  LEARN_MORE: 'benefits_cta',
  PROCEED: 'proceed_button',
  EXPLORE: 'explore_cta',
  DETAILS_CONT: 'details_container',
  POINT_DESC: 'point_description',
  POINT_TITLE: 'point_title',
});

/**
 * The visible height below the top inset. With an inset of 47 the picture is 247 high and its
 * padding of 47 leaves 200, in which the logo is centred.
 */
const IMAGE_HEIGHT = 200;

/** Presents a product line before the steps that add it to the account. */
export function ProductIntroScreen() {
  const styles = useStyles();
  const { spacing } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { goBack } = useAppNavigation();
  // The parameter is turned into a product line first, since the texts, the events and the sheet
  // below all rely on a key that PRODUCT_LINES has.
  const product = toProductLine(useParams(OnboardingRoutes.PRODUCT_INTRO).product);
  // The logo is renamed with a capital letter because JSX takes a lower-case tag for a built-in
  // element and not for a component.
  const { texts: group, introLogo: Logo, featureIcons } = PRODUCT_LINES[product];
  const { product_intro_screen: texts, choose_product_screen } = useTranslations();
  const { caption, description, features } = choose_product_screen[group];
  const flowType = useFlowTypeLabel();
  const startExtensionOnboarding = useExtensionOnboarding();
  const [areBenefitsShown, showBenefits, hideBenefits] = useBooleanState();
  // Logs on opening, and again if the product or the flow type changes while the page stays
  // mounted.
  useEffect(() => logAnalytics(LOG_EVENTS.SCREEN_LOAD(product, flowType)), [product, flowType]);
  // Returns a handler instead of running anything at once, so it can be given straight to onPress.
  // The event goes out before the action, because two of the three actions may leave this page.
  const logged = (event: keyof typeof LOG_EVENTS, action: () => void) => () => {
    logAnalytics(LOG_EVENTS[event](product, flowType));
    action();
  };

  // The picture keeps its dark scope in both themes, so the hills, the logo and the cross take
  // dark-theme colours. The cross is positioned absolutely and ignores the padding, which is why
  // the inset is added to its own offset. The actions stand outside the ScrollView and stay in
  // view however long the features are. Proceeding passes true as a second argument, which the
  // popup leaves out. When the start is refused the customer remains here, as the tests expect.
  return (
    <View testID={testIds.INTRO_CONT} style={styles.screen}>
      <View
        testID={testIds.BG}
        style={[styles.image, { height: IMAGE_HEIGHT + top, paddingTop: top }]}
      >
        <ThemeScope isDark>
          <Hills />
          <View testID={testIds.LOGO}>
            <Logo />
          </View>
          <View style={[styles.close, { top: top + spacing.s4 }]}>
            <PageCross size={20} onPress={goBack} />
          </View>
        </ThemeScope>
      </View>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.head}>
          <ZUITextView
            role="heading"
            variant="Price3-Reg"
            testID={testIds.TITLE}
            style={styles.centred}
          >
            {caption}
          </ZUITextView>
          <ZUITextView color="B03" testID={testIds.DESC} style={styles.centred}>
            {description}
          </ZUITextView>
          <ZUITextButton
            testID={testIds.LEARN_MORE}
            labelStyle={styles.underlined}
            containerStyle={styles.link}
            onPress={logged('BENEFITS_CLICK', showBenefits)}
          >
            {texts.benefits_cta}
          </ZUITextButton>
        </View>
        <FeatureList
          features={features}
          icons={featureIcons}
          testIDs={{
            list: testIds.DETAILS_CONT,
            caption: testIds.POINT_TITLE,
            description: testIds.POINT_DESC,
          }}
        />
      </ScrollView>
      <View style={[styles.actions, { marginBottom: bottom }]}>
        <ZUIButton
          uppercase
          testID={testIds.PROCEED}
          onPress={logged('PROCEED_CLICK', () => startExtensionOnboarding(product, true))}
        >
          {texts.proceed_cta}
        </ZUIButton>
        <ZUITextButton
          upperCase
          testID={testIds.EXPLORE}
          containerStyle={styles.link}
          onPress={logged('EXPLORE_CLICK', goBack)}
        >
          {texts.explore_cta}
        </ZUITextButton>
      </View>
      <BenefitsSheet product={product} isVisible={areBenefitsShown} onDismiss={hideBenefits} />
    </View>
  );
}

/**
 * The background of the picture is looked up outside the dark scope, so it relies on the header
 * colour suiting dark-theme content in either theme.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.G01 },
  image: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.header },
  close: { position: 'absolute', right: spacing.s4 },
  page: { gap: spacing.s8, padding: spacing.s6 },
  head: { gap: spacing.s2 },
  centred: { textAlign: 'center' },
  underlined: { textDecorationLine: 'underline' },
  link: { alignSelf: 'center' },
  actions: { gap: spacing.s4, paddingHorizontal: spacing.s6, paddingVertical: spacing.s4 },
}));
