/*
 * Draws the small button that offers to lock in a rate. It looks up the catalogue's rate for the
 * given period, and that rate is what a press hands to the caller, even when the button shows
 * another.
 */
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { getGuaranteedReturnInfo } from '@/wealth/catalogue/store/selectors';

const testIds = addPackage({ LOCK_IN_NUDGE: 'lock_in_nudge_component' });

interface PortfolioLockInNudgeProps {
  /**
   * The key under which the catalogue's rate is looked up, not a text to show.
   */
  maturityPeriod: string;
  /** Shown in place of the catalogue's. */
  rate?: number;
  isDisabled?: boolean;
  /** Gets the catalogue's rate, whichever is shown. */
  onPress: (rate: number | undefined) => void;
}

export function PortfolioLockInNudge({
  maturityPeriod,
  rate,
  isDisabled = false,
  onPress,
}: PortfolioLockInNudgeProps) {
  const text = useTranslations().portfolio.guaranteed_lock_in_nudge_text;
  // Undefined when the catalogue has no rate for the period. With a rate of 5 and 4 on offer, the
  // button reads 5 but onPress gets 4. A rate of 0 is still shown, since ?? passes over only null
  // and undefined.
  const offered = useAppSelector((state) => getGuaranteedReturnInfo(state, maturityPeriod)?.value);
  return (
    <ZUIButton
      uppercase
      size="small"
      disabled={isDisabled}
      testID={testIds.LOCK_IN_NUDGE}
      onPress={() => onPress(offered)}
    >
      {interpolate(text, { rate: rate ?? offered ?? '' })}
    </ZUIButton>
  );
}
