import { GotoLinks } from '@/constants/links';
import { useTranslations } from '@/localisation/context';
import { COMMON_HOME_EVENTS } from '@/services/analytics/commonHomeEvents';
import { logAnalytics } from '@/services/analytics/logEvent';
import {
  type MarketingCardRecord,
  useMarketingCardClick,
} from '@/shared/banners/useMarketingCardClick';
import { useAppSelector } from '@/store/hooks';
import { getPostKycFlowStatus } from '@/store/user/onboardingSelectors';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { addPackage } from '@/ui/testIds';

import { DocumentsIncompletePopup } from './DocumentsIncompletePopup';
import { HomeCard } from './HomeCard';

const testIDs = addPackage({
  CARD: 'home_card',
  DOCUMENTS_INCOMPLETE_POPUP: 'documents-incomplete-popup',
});

/** Presses and impressions carry the same labels. The connect page has events of its own. */
export function logHomeCard(
  what: 'Click' | 'Impression',
  { link, bannerId, type }: MarketingCardRecord,
  vertical?: string,
) {
  const id = String(bannerId);
  logAnalytics(
    vertical
      ? COMMON_HOME_EVENTS[`connectNudgeCard${what}`](vertical, link || id, id, type)
      : COMMON_HOME_EVENTS[`nudgeCard${what}`](link || id, id, type),
  );
}

interface HomeCardContainerProps {
  cardData: MarketingCardRecord;
  onImageLoad?: () => void;
  testID?: string;
  vertical?: string;
}

export function HomeCardContainer({
  cardData,
  onImageLoad,
  testID = testIDs.CARD,
  vertical,
}: HomeCardContainerProps) {
  const { general } = useTranslations();
  const openCard = useMarketingCardClick();
  const areDocumentsMissing = useAppSelector(getPostKycFlowStatus)?.showUploadDocuments;
  const [isPopupOpen, openPopup, closePopup] = useBooleanState();
  const press = () => {
    logHomeCard('Click', cardData, vertical);
    // Without documents there is nothing to buy yet.
    const isOffer = cardData.link?.startsWith(GotoLinks.addManagedPortfolio);
    if (areDocumentsMissing && isOffer) openPopup();
    else openCard(cardData);
  };
  return (
    <>
      <HomeCard
        imageUrl={cardData.imageUrl}
        label={cardData.title ?? general.learn_more_cta}
        testID={testID}
        onImageLoad={onImageLoad}
        onPress={press}
      />
      <DocumentsIncompletePopup
        isVisible={isPopupOpen}
        testID={testIDs.DOCUMENTS_INCOMPLETE_POPUP}
        onDismiss={closePopup}
      />
    </>
  );
}
