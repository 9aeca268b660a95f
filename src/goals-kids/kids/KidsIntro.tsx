import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Intro1 } from '@/assets/images/ovra-kids/intro-1';
import { Intro2 } from '@/assets/images/ovra-kids/intro-2';
import { Intro3 } from '@/assets/images/ovra-kids/intro-3';
import { Intro4 } from '@/assets/images/ovra-kids/intro-4';
import { Routes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { useTranslations } from '@/localisation/context';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { CustomPagination } from '@/ui/controls/CustomPagination';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { Pages, type PagesHandle } from '@/ui/tabs/Pages';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';
import { PageWrapper } from '@/ui/wrappers/PageWrapper';

import { IntroCarouselItem, type IntroPage } from './intro/IntroCarouselItem';

const testIds = {
  CONTAINER: 'KIDS_INTRO_CONTAINER',
  PAGINATION_CONTAINER: 'KIDS_INTRO_PAGINATION_CONTAINER',
};

const PAGE_DURATION = 3000;
/** Of the bar, the dots and the button. */
const AROUND_PAGES = 250;

/** Introduces children's portfolios once a login; after that it leads straight to the choice. */
export function KidsIntro() {
  const { replace } = useAppNavigation();
  const { isEnabled } = useFeatureToggle();
  // None is created for a child then. Those that the customer has can be tagged, from their cards.
  const hasTransferPlans = isEnabled('transferPlan');
  const [wasSeen] = useState(() => keyValueStorage.getBoolean(STORAGE_KEYS.KIDS_INTRO_SEEN));
  const isSkipped = hasTransferPlans || wasSeen;
  const openChoice = () =>
    replace(hasTransferPlans ? Routes.PORTFOLIO_CARDS : Routes.KIDS_SELECT_PORTFOLIO);
  const skip = useEffectEvent(openChoice);
  useEffect(() => {
    if (isSkipped) skip();
    else keyValueStorage.setBoolean(STORAGE_KEYS.KIDS_INTRO_SEEN, true);
  }, [isSkipped]);
  return isSkipped ? null : <Intro onStart={openChoice} />;
}

function Intro({ onStart }: { onStart: () => void }) {
  const styles = useStyles();
  const height = useFrame().height - AROUND_PAGES;
  const texts = useTranslations().ovra_kids.intro;
  const carousel = useRef<PagesHandle>(null);
  const [current, setCurrent] = useState(0);
  const pages: IntroPage[] = [
    { key: 'page-1', Image: Intro1, ...texts.first },
    { key: 'page-2', Image: Intro2, ...texts.second },
    { key: 'page-3', Image: Intro3, ...texts.third },
    { key: 'page-4', Image: Intro4, ...texts.fourth },
  ];
  return (
    <PageWrapper product={null}>
      <View testID={testIds.CONTAINER} style={styles.page}>
        <View style={{ height }}>
          <Pages ref={carousel} shrinksAway autoPlayInterval={PAGE_DURATION} onPage={setCurrent}>
            {pages.map((page) => (
              <IntroCarouselItem key={page.key} item={page} height={height} />
            ))}
          </Pages>
        </View>
        {/* Without a finger to swipe with, the dots turn the pages. */}
        <AnimatedRipple
          role="button"
          aria-label={texts.next_page_label}
          showRipple={false}
          scaleOnPress={false}
          throttleTime={0}
          testID={testIds.PAGINATION_CONTAINER}
          onPress={() => carousel.current?.showPage((current + 1) % pages.length)}
        >
          <CustomPagination activeDotIndex={current} dotsLength={pages.length} />
        </AnimatedRipple>
        <ZUIButton uppercase containerStyle={styles.start} onPress={onStart}>
          {texts.start_cta}
        </ZUIButton>
      </View>
    </PageWrapper>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flex: 1 },
  start: { alignSelf: 'center', minWidth: 200, marginBottom: spacing.s8 },
}));
