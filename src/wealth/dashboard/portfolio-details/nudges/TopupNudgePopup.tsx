/*
 * Offers the customer a way to add funds, in a popup with two buttons and a link within its
 * message. It holds no state and does not close itself; what is pressed goes to the owner's
 * callbacks.
 */
import { MINIMUM_INVESTMENT_ARTICLE_URL } from '@/constants/links';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';

const LEARN_MORE_URL = MINIMUM_INVESTMENT_ARTICLE_URL;

const testIds = addPackage({
  ADD_FUNDS_CTA: 'add_funds_cta',
  LEARN_MORE_CTA: 'learn_more_cta',
});

interface TopupNudgePopupProps {
  /**
   * Neither this nor onAddFunds is followed by onDismiss, so the owner has to take the popup away
   * in both cases.
   */
  onLearnMore: (url: string) => void;
  onAddFunds: () => void;
  onDismiss: () => void;
}

/** For an income portfolio that is too small for payouts. */
export function TopupNudgePopup({ onLearnMore, onAddFunds, onDismiss }: TopupNudgePopupProps) {
  const texts = useTranslations().portfolio.topup_nudge_popup;
  // The popup is visible for as long as it is mounted. Its second button does the same as
  // dismissing it. The key Learn has to match the name used in the translated message.
  return (
    <ChoicePopup
      isVisible
      showTitleBar
      showCloseBtn={false}
      title={texts.title_text}
      primaryText={texts.add_funds_cta}
      primaryTestID={testIds.ADD_FUNDS_CTA}
      secondaryText={texts.cancel_cta}
      onPrimaryPress={onAddFunds}
      onSecondaryPress={onDismiss}
      onDismiss={onDismiss}
    >
      <ZUITextView variant="Body2-Reg">
        <Interpolate
          str={texts.message_text}
          components={{
            Learn: (
              <ZUITextView
                role="link"
                variant="Body2-Reg"
                color="B07"
                testID={testIds.LEARN_MORE_CTA}
                onPress={() => onLearnMore(LEARN_MORE_URL)}
              />
            ),
          }}
        />
      </ZUITextView>
    </ChoicePopup>
  );
}
