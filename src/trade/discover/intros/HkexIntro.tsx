/*
 * Leads through three pages about the Hong Kong market, ending either in its Discover tab or back
 * on the screen before. A stored flag decides at mount between showing the pages and going
 * straight on. The carousel turns the pages and reports the one in sight, and the bars above it
 * are drawn from that report.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { DeepLinkService } from '@/app/links/deepLinkService';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Intro1 } from '@/assets/images/at/hkex-intros/intro-1';
import { Intro2 } from '@/assets/images/at/hkex-intros/intro-2';
import { Intro3 } from '@/assets/images/at/hkex-intros/intro-3';
import { GOTO_LINKS } from '@/constants/links';
import { ActRoutes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { Pages, type PagesHandle } from '@/ui/tabs/Pages';
import { getColor } from '@/ui/theme/appTheme';
import { useFrame } from '@/ui/theme/device';
import { PageWrapper } from '@/ui/wrappers/trade/PageWrapper';

import { IntroCarouselItem, type IntroPage } from './IntroCarouselItem';

const PAGE_DURATION = 3000;

/**
 * The exchange is appended with "&", so the Discover link has to contain a query already.
 */
const openHongKongTab = () =>
  DeepLinkService.setDeepLinkData({
    url: `${GOTO_LINKS[ActRoutes.DISCOVER]}&exchange=${ExchangeEnum.HK}`,
    isAuthPath: true,
  });

/** Introduces Hong Kong's exchange once a login; after that it leads straight to the market. */
export function HkexIntro() {
  // Read once, in the initialiser. The effect below sets the flag during the first visit, and a
  // fresh read on a later render would take the pages away while they are in sight.
  const [wasSeen] = useState(() => keyValueStorage.getBoolean(STORAGE_KEYS.HKEX_INTRO_SEEN));
  useEffect(() => {
    // The flag is set on arrival and not at the last page, so leaving early counts as seen too.
    // useDiscoverTabs reads the same flag before leading here.
    if (wasSeen) openHongKongTab();
    else keyValueStorage.setBoolean(STORAGE_KEYS.HKEX_INTRO_SEEN, true);
  }, [wasSeen]);
  return (
    <PageWrapper edges={['top', 'right', 'bottom', 'left']}>{!wasSeen && <Intro />}</PageWrapper>
  );
}

function Intro() {
  const navigation = useAppNavigation();
  const texts = useActTranslations().hkex_intros;
  const { height } = useFrame();
  const carousel = useRef<PagesHandle>(null);
  // Follows the carousel through onPage. A press on a bar only asks the carousel to turn and
  // doesn't set this itself.
  const [current, setCurrent] = useState(0);
  // Returning true reports the press as handled, so the default back action doesn't follow goBack.
  useBackHandler(() => {
    navigation.goBack();
    return true;
  });
  // The first two pages have a title and no buttons, the last has buttons and no title.
  const pages: IntroPage[] = [
    { key: 'page-1', picture: Intro1, title: texts.first_screen_text },
    { key: 'page-2', picture: Intro2, title: texts.second_screen_text },
    {
      key: 'page-3',
      picture: Intro3,
      primary: { label: texts.third_screen_primary_cta, onPress: openHongKongTab },
      secondary: { label: texts.third_screen_secondary_cta, onPress: () => navigation.goBack() },
    },
  ];
  // Bars up to the current page are filled: on the second page, index 1, the first two get BT.2
  // and the third BT.1.
  return (
    <View style={styles.content}>
      {/* Without a finger to swipe with, the bars turn the pages. */}
      <View role="tablist" {...arrowKeys('tab')} style={styles.bars}>
        {pages.map(({ key }, index) => (
          <AnimatedRipple
            key={key}
            role="tab"
            aria-label={interpolate(texts.page_label, { number: index + 1 })}
            aria-selected={index === current}
            showRipple={false}
            throttleTime={0}
            style={styles.target}
            onPress={() => carousel.current?.showPage(index)}
          >
            <View
              style={[
                styles.bar,
                { backgroundColor: getColor(index <= current ? 'BT.2' : 'BT.1') },
              ]}
            />
          </AnimatedRipple>
        ))}
      </View>
      <View style={{ height: 0.8 * height }}>
        <Pages ref={carousel} shrinksAway autoPlayInterval={PAGE_DURATION} onPage={setCurrent}>
          {pages.map((page) => (
            <IntroCarouselItem key={page.key} item={page} />
          ))}
        </Pages>
      </View>
    </View>
  );
}

/**
 * The padding belongs to the target and not to the bar: 20 above and below a bar of 4 give 44 to
 * press.
 */
const styles = {
  content: { paddingBottom: 20 },
  bars: { flexDirection: 'row', justifyContent: 'space-between', gap: 8, marginHorizontal: 24 },
  target: { width: 96, flexShrink: 1, paddingVertical: 20 },
  bar: { height: 4, borderRadius: 8 },
} as const;
