import { setUserUnauthenticated } from '@/app/init/sessionThunks';
import { canUserSwitch } from '@/app/init/store/canUserSwitch';
import { HOSTING_TABS, isHomeTab } from '@/app/navigation/homeTabs';
import { getAreScreensInStack, navigation } from '@/app/navigation/navigation';
import type { Params } from '@/app/navigation/routeParams';
import { REFERRER_SOURCES } from '@/constants/auth';
import { COUNTRIES, type Country } from '@/constants/countries';
import {
  CHOOSE_PORTFOLIO_DASHBOARD_URL,
  CHOOSE_PORTFOLIO_ONBOARDING_URL,
  INVITE_URL,
  MARKETING_URL,
  PORTFOLIO_LINK_TO_TYPE_MAP,
  PROMO_URL,
  URLS,
  WEALTH_PORTFOLIO_URLS,
} from '@/constants/links';
import {
  PORTFOLIO_CATEGORY_TYPES,
  type PortfolioType,
  themeWebPortfolioMapping,
} from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import type { CountryConstants } from '@/localisation/region/defaults';
import { COUNTRY_CONSTANTS } from '@/localisation/regions';
import { selectAppCountry } from '@/localisation/store/selectors';
import { tracer } from '@/platform/crashReporter';
import { captureMessage } from '@/services/crashReporting';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { endDeeplinkTransaction } from '@/services/tracing';
import { getStore } from '@/store/access';
import { getIsAppReset, getIsUserAuthenticated } from '@/store/ui/selectors';
import { selectCurrentProduct } from '@/store/user/selectors';
import { getAllUrlParams } from '@/utils/url';

import { DeeplinkNavigationService, getStack, hasScreen } from './deeplinkNavigation';
import { CUSTOMER_SCREENS, isLinkableIn, isOfEverybody, PUBLIC_SCREENS } from './linkableScreens';
import {
  describeLink,
  getDeepLinkPathAndParams,
  getDeepLinkProductFromPath,
  getRegionOfPrefix,
  getScreenName,
  isBelow,
  isGotoLink,
  type LinkParams,
} from './linkFunctions';
import { findScreen, toCashTab } from './linkingConfig';

/**
 * Links open this much later, so that their twins from other sources count as the same. After a logout it gives
 * the navigator time to change its screens.
 */
const WAIT = 300;

/** Customers may follow these in the middle of the onboarding; others wait for its end. */
const ONBOARDING_WHITELIST = [CHOOSE_PORTFOLIO_ONBOARDING_URL, URLS.CREATE_ACCOUNT];

interface DeepLink {
  /** What is left of the link without its prefix. */
  url: string;
  isAuthPath: boolean;
  /** The prefix; empty for the app's own links. */
  domain: string;
  /** Open at once. */
  skipDelay: boolean;
}
const NO_LINK: DeepLink = { url: '', isAuthPath: false, domain: '', skipDelay: false };

interface LinkContext {
  /** Follows a link into its region; false when the app stays where it is. */
  setAppLocale: (country: Country) => boolean;
  countryConstants?: CountryConstants;
}

const isLandingPage = (path: string) =>
  path === URLS.THEME_DETAILS || WEALTH_PORTFOLIO_URLS.includes(path);

/**
 * Of a link from outside its screen decides this, whatever the link says. One that isn't for links at all needs no
 * login to be refused.
 */
const needsLogin = ({ url, isAuthPath, domain }: DeepLink) =>
  domain && isGotoLink(url)
    ? CUSTOMER_SCREENS.includes(getScreenName(url))
    : isAuthPath || isLandingPage(getDeepLinkPathAndParams(url).path);

const getState = () => getStore().getState();
const logOut = () => getStore().dispatch(setUserUnauthenticated());

/** Holds the link that is to be followed until the app can, and knows where each kind of link leads. */
class Service {
  private deeplink = NO_LINK;
  /** The link whose region was followed last. */
  private followed = NO_LINK;
  /** The link that was opened last, and when. */
  private opened = { link: NO_LINK, time: 0 };
  private timer: ReturnType<typeof setTimeout> | undefined;

  private contextValues: LinkContext = { setAppLocale: () => false };
  private contextUpdatedAfterLocaleChange = true;
  private canPublicLinkBeOpened = false;

  /** Hear of each link that comes, without its prefix: one may bring a code to a sign-up that is open. */
  readonly listeners = new Set<(url: string) => void>();
  /** Of the pending link, without its prefix. */
  get url() {
    return this.deeplink.url;
  }

  /** The start has led to its first screen. */
  private get canProcess() {
    const [first] = getStack();
    return first !== undefined && first.name !== Routes.SPLASH;
  }
  /** A customer is logged in and has the dashboard. */
  private get canPrivateLinkBeOpened() {
    return getIsUserAuthenticated(getState()) && hasScreen(Routes.DASHBOARD);
  }

  /** Opens a path of the app on top of the present screen. */
  linkTo: (path: string) => void = () => {};
  updateLinkTo(linkTo: (path: string) => void) {
    this.linkTo = linkTo;
  }

  updateContextValues(values: LinkContext) {
    const isNewRegion = values.countryConstants !== this.contextValues.countryConstants;
    this.contextValues = values;
    if (isNewRegion) this.contextUpdatedAfterLocaleChange = true;
    this.processDeeplink();
  }

  /** The start sequence has ended. */
  setCanPublicDeepLinkBeOpened(value: boolean) {
    this.canPublicLinkBeOpened = value;
    this.processDeeplink();
  }

  /** Customers stay in their region, also where a link had begun to lead into another. */
  customerHasCome() {
    this.contextUpdatedAfterLocaleChange = true;
    this.processDeeplink();
  }

  /** What one customer was sent isn't for the next. */
  customerHasLeft() {
    if (needsLogin(this.deeplink)) this.resetDeepLinkUrl();
  }

  setDeepLinkData(link: Pick<DeepLink, 'url' | 'isAuthPath'> & Partial<DeepLink>) {
    const next = { ...NO_LINK, ...link };
    const isJustOpened = Date.now() - this.opened.time < WAIT;
    if (this.isDeepLinkEqual(this.deeplink, next)) return;
    if (isJustOpened && this.isDeepLinkEqual(this.opened.link, next)) return;
    this.resetDeepLinkUrl();
    this.deeplink = next;
    this.listeners.forEach((tell) => tell(next.url));
    // The password screen's own prompt would cover the sign-up.
    if (isBelow(next.url, URLS.CREATE_ACCOUNT))
      DeeplinkNavigationService.preventAutoBiometrics = true;
    this.processDeeplink();
  }

  isDeepLinkEqual(a: DeepLink, b: DeepLink) {
    return (
      a.url === b.url &&
      a.isAuthPath === b.isAuthPath &&
      a.domain === b.domain &&
      a.skipDelay === b.skipDelay
    );
  }

  resetDeepLinkUrl() {
    clearTimeout(this.timer);
    this.timer = undefined;
    this.deeplink = NO_LINK;
  }

  /** The sign-up has used the promotion already. */
  resetPromoDeepLink() {
    if (isBelow(this.deeplink.url, `/${PROMO_URL}`)) this.resetDeepLinkUrl();
  }

  /** Opens the pending link once it may be. Called whenever something that it waits for has changed. */
  processDeeplink() {
    if (!this.canProcess) return;
    // Once: whoever then chooses another region stays there.
    if (this.followed !== this.deeplink) this.followRegion();
    if (!this.canBeOpened()) return;
    if (this.deeplink.skipDelay) {
      this.open();
      return;
    }
    this.timer ??= setTimeout(() => {
      this.timer = undefined;
      if (this.canBeOpened()) this.open();
    }, WAIT);
  }

  private canBeOpened() {
    const link = this.deeplink;
    if (!link.url || link === this.opened.link) return false;
    if (!this.canProcess || !this.contextUpdatedAfterLocaleChange) return false;
    if (!needsLogin(link)) return this.canPublicLinkBeOpened;
    return this.canPrivateLinkBeOpened && !this.wouldInterruptOnboarding();
  }

  private wouldInterruptOnboarding() {
    const { url, domain } = this.deeplink;
    return (
      domain !== '' &&
      !ONBOARDING_WHITELIST.some((start) => isBelow(url, start)) &&
      getAreScreensInStack(getStack(), [OnboardingRoutes.ONBOARDING_CONTAINER])
    );
  }

  /** The link then waits for the values of its region. */
  private followRegion() {
    this.followed = this.deeplink;
    const region = getRegionOfPrefix(this.deeplink.domain);
    if (!region || region === selectAppCountry(getState())) return;
    if (this.contextValues.setAppLocale(region)) this.contextUpdatedAfterLocaleChange = false;
  }

  private open() {
    this.opened = { link: this.deeplink, time: Date.now() };
    tracer.start('DEEPLINK');
    const { path, params } = getDeepLinkPathAndParams(this.deeplink.url);
    if (path === INVITE_URL) return this.handlePersonalReferralInviteLink(this.deeplink.url);
    if (path === MARKETING_URL) return this.handleMarketingLink();
    if (`/${path}` === URLS.CREATE_ACCOUNT) return this.handleCreateAccountLink();

    this.handlePromoLink();
    if (needsLogin(this.deeplink) && !this.isProductOpen()) {
      this.resetDeepLinkUrl();
      endDeeplinkTransaction(false);
      return;
    }
    if (isGotoLink(this.deeplink.url)) this.handleGoToLink();
    else if (isLandingPage(path)) {
      const { PORTFOLIOS } = COUNTRY_CONSTANTS[selectAppCountry(getState())];
      this.handleWealthLandingPageLinks(path, params, { ...PORTFOLIOS });
    } else {
      const { url } = this.deeplink;
      this.resetDeepLinkUrl();
      this.linkTo(url);
    }
  }

  /** Some residents stay with the product that they have; the combined home shows all of them. */
  private isProductOpen() {
    const { name } = findScreen(this.deeplink.url, selectAppCountry(getState()));
    if (isOfEverybody(name)) return true;
    const product = this.getValidProductFromDeeplink();
    if (product === null) return false;
    const current = selectCurrentProduct(getState());
    const isSwitch =
      product !== current && current !== ProductEnum.ONEOVRA && product !== ProductEnum.ONEOVRA;
    return !isSwitch || this.canSwitchProductBasedOnResidence();
  }

  canSwitchProductBasedOnResidence() {
    return canUserSwitch(getState());
  }

  /** Nothing when the region doesn't offer it, an empty text without a link. */
  getValidProductFromDeeplink() {
    const { url } = this.deeplink;
    if (!url) return '';
    const product = getDeepLinkProductFromPath(url);
    return this.isProductUnavailable(product, url.split('?')[0] ?? '') ? null : product;
  }

  isProductUnavailable(product: ProductEnum, path: string) {
    const { countryConstants } = this.contextValues;
    return (
      !countryConstants?.AVAILABLE_PRODUCTS.includes(product) ||
      countryConstants.BLACKLISTED_DEEP_LINKS.some((part) => path.includes(part))
    );
  }

  /** The portfolio that a link asks the chooser to open at. */
  getChoosePortfolioDeepLinkParams(): LinkParams {
    const { url } = this.deeplink;
    const chooser = [CHOOSE_PORTFOLIO_ONBOARDING_URL, CHOOSE_PORTFOLIO_DASHBOARD_URL];
    if (!chooser.some((path) => url.includes(path))) return {};
    this.resetDeepLinkUrl();
    return getDeepLinkPathAndParams(url).params;
  }

  /** Where the region has the screen. */
  verifyScreenName(screen: string, params: Params = {}): { screenName: string; params: Params } {
    if (selectAppCountry(getState()) !== COUNTRIES.SG) return { screenName: screen, params };
    if (screen === Routes.SETTINGS) return { screenName: Routes.MENU, params };
    const tab = HOSTING_TABS[screen];
    return tab
      ? { screenName: tab, params: { ...params, params, screen } }
      : { screenName: screen, params };
  }

  /** `baseRoute` stands below the screen when the app's data has just been reset. */
  navigate(screen: string, params?: Params, baseRoute?: string) {
    const target = this.verifyScreenName(screen, params);
    this.endDeeplinkTransaction();
    if (getIsAppReset(getState())) this.replaceStack(target, baseRoute);
    else
      DeeplinkNavigationService.setDeeplinkNavigation({
        payload: target.screenName,
        params: target.params,
      });
  }

  /** Only the screen where the customer, or the guest, begins stays below. */
  resetAndNavigate(screen: string, params?: Params) {
    const baseRoute = getIsUserAuthenticated(getState()) ? Routes.DASHBOARD : getStack()[0]?.name;
    this.endDeeplinkTransaction();
    this.replaceStack(this.verifyScreenName(screen, params), baseRoute);
  }

  private replaceStack(
    { screenName, params }: { screenName: string; params: Params },
    baseRoute?: string,
  ) {
    const routes = [{ name: screenName, params }];
    DeeplinkNavigationService.setDeeplinkNavigation({
      payload: baseRoute
        ? { index: 1, routes: [{ name: baseRoute }, ...routes] }
        : { index: 0, routes },
      reset: true,
    });
  }

  endDeeplinkTransaction() {
    endDeeplinkTransaction();
  }

  handleGoToLink() {
    const { url, isAuthPath, domain } = this.deeplink;
    this.resetDeepLinkUrl();
    const country = selectAppCountry(getState());
    const target = toCashTab(url, country);
    const screen = getScreenName(target);
    const { params } = getDeepLinkPathAndParams(target);
    const isAuthenticated = getIsUserAuthenticated(getState());
    const isPublic = PUBLIC_SCREENS.includes(screen);
    const isLinkable = !domain || isLinkableIn(country, screen);
    if (!screen || !(isPublic || (isAuthenticated && isLinkable))) {
      captureMessage(
        'Redirecting to page not found due to invalid deep link',
        { url: describeLink(url), action: 'redirect_to_error_screen' },
        { level: 'error' },
      );
      this.resetAndNavigate(Routes.NOT_FOUND);
      return;
    }
    // The app's own lead on from where the customer is, and Back leads there again.
    if (!domain && isAuthenticated && screen !== Routes.DASHBOARD && !isHomeTab(screen)) {
      this.navigate(screen, params, Routes.DASHBOARD);
      return;
    }
    if (isAuthPath || !isAuthenticated) {
      this.resetAndNavigate(screen, params);
      return;
    }
    logOut();
    setTimeout(() => this.resetAndNavigate(screen, params), WAIT);
  }

  /** Pages of the site that sell a managed portfolio lead to the same portfolio in the chooser. */
  handleWealthLandingPageLinks(
    slug: string,
    params: LinkParams,
    types: Partial<Record<string, PortfolioType>>,
  ) {
    this.resetDeepLinkUrl();
    if (navigation.getCurrentRoute()?.name !== Routes.TAB_HOME) this.navigate(Routes.TAB_HOME);
    const sourceScreen = Routes.TAB_HOME;
    if (WEALTH_PORTFOLIO_URLS.includes(slug)) {
      const category = ['select-themes', 'marlo'].includes(slug)
        ? PORTFOLIO_CATEGORY_TYPES.SATELLITE
        : PORTFOLIO_LINK_TO_TYPE_MAP(types)[slug];
      const choice = { sourceScreen, category, type: category };
      this.resetAndNavigate(Routes.CHOOSE_PORTFOLIO_NEW, choice);
    } else {
      const type = themeWebPortfolioMapping[String(params.type)]?.[selectAppCountry(getState())];
      this.resetAndNavigate(Routes.CHOOSE_PORTFOLIO_NEW, { ...params, type, sourceScreen });
    }
  }

  /** The sign-up sends along who has invited the newcomer. */
  handlePersonalReferralInviteLink(url: string) {
    try {
      const { ovra_invite_code: code, ovra_invite_product: product } = getAllUrlParams(url);
      if (!code) return;
      keyValueStorage.setString(STORAGE_KEYS.DEEPLINK_INVITE_REFERRER_CODE, code);
      // An earlier invitation's product doesn't go with this code.
      keyValueStorage.delete(STORAGE_KEYS.DEEPLINK_INVITE_REFERRER_PRODUCT);
      if (product && Object.values<string>(REFERRER_SOURCES).includes(product))
        keyValueStorage.setString(STORAGE_KEYS.DEEPLINK_INVITE_REFERRER_PRODUCT, product);
      else if (product)
        captureMessage('ERROR DeepLinkService: Invalid Invite referrer product value');
      this.resetDeepLinkUrl();
    } catch (error) {
      captureMessage('ERROR DeepLinkService: personal invite error', { error });
    }
  }

  handleMarketingLink() {
    const [address = ''] = this.deeplink.url.split('?');
    const [, bannerId] = address.split('/').filter(Boolean);
    this.resetDeepLinkUrl();
    if (bannerId) setTimeout(() => this.navigate(Routes.MARKETING_BANNER, { bannerId }), WAIT);
  }

  /** Customers of the brokerage see its own variant. */
  handlePromoLink() {
    const { url } = this.deeplink;
    const isBrokerage = selectCurrentProduct(getState()) === ProductEnum.ACTIVE_TRADING;
    if (isBrokerage && isBelow(url, `/${PROMO_URL}`))
      this.deeplink = { ...this.deeplink, url: `/trade${url}` };
  }

  handleCreateAccountLink() {
    const { params } = getDeepLinkPathAndParams(this.deeplink.url);
    if (getIsUserAuthenticated(getState())) {
      logOut();
      // Customers stay in their region, guests don't.
      this.followRegion();
    }
    this.resetDeepLinkUrl();
    setTimeout(
      () =>
        this.resetAndNavigate(OnboardingRoutes.ONBOARDING_CONTAINER, {
          screen: OnboardingRoutes.SIGN_UP,
          params,
        }),
      WAIT,
    );
  }
}

export const DeepLinkService = new Service();
