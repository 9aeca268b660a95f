import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { STOCK_DETAILS_EVENTS } from '@/services/analytics/tradeSecurity';
import { useAppSelector } from '@/store/hooks';
import { MoreButton } from '@/trade/security/details/MoreButton';
import { EventCard } from '@/trade/security/events/EventCard';
import { selectStockEvents } from '@/trade/security/store/selectors';
import { EventsContainerTestIds } from '@/trade/security/testIds';
import { SectionWrapper } from '@/ui/surfaces/SectionWrapper';

const SHOWN_EVENTS = 4;

export function EventsContainer({ stockId }: { stockId: string }) {
  const navigation = useAppNavigation();
  const texts = useActTranslations().stock_details_screen.events_section;
  const events = useAppSelector((state) => selectStockEvents(state, stockId));
  if (!events?.length) return null;
  const shown = events.slice(0, SHOWN_EVENTS);
  return (
    <SectionWrapper
      title={texts.events_caption}
      collapsible={false}
      testID={EventsContainerTestIds.CONTAINER}
    >
      {shown.map((event, index) => (
        <EventCard
          key={event.id}
          event={event}
          showBorder={index < shown.length - 1}
          testID={EventsContainerTestIds.EVENT_CARD}
        />
      ))}
      {events.length > SHOWN_EVENTS && (
        <MoreButton
          aria-label={`${texts.view_all_cta}: ${texts.events_caption}`}
          testID={EventsContainerTestIds.VIEW_MORE_BUTTON}
          onPress={() => {
            navigation.navigate(ActRoutes.STOCK_EVENTS, { stockId });
            logAnalytics(STOCK_DETAILS_EVENTS.viewAllEventsClick());
          }}
        >
          {texts.view_all_cta}
        </MoreButton>
      )}
    </SectionWrapper>
  );
}
