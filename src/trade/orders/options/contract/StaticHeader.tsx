import { BackBar } from '@/trade/orders/options/BackBar';
import { StaticHeaderTestIDs } from '@/trade/orders/options/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';

export function StaticHeader({ title, onBackPress }: { title: string; onBackPress: () => void }) {
  return (
    <BackBar testIDs={StaticHeaderTestIDs} onBackPress={onBackPress}>
      <ZUITextView
        role="heading"
        variant="Label2-Wide"
        upperCase
        testID={StaticHeaderTestIDs.TITLE}
      >
        {title}
      </ZUITextView>
    </BackBar>
  );
}
