/*
 * Works out the management fee from the portfolio type and the plan in the store, and renders it
 * as a sentence.
 */
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { getUserPlan } from '@/store/user/selectors';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { managementFeeOf } from './managementFee';

/** What the customer will pay for a portfolio that isn't created yet. */
export function FeeNote({ type }: { type: string }) {
  const texts = useTranslations().confirmPortfolio;
  const fee = managementFeeOf(type, useAppSelector(getUserPlan));
  // A free portfolio gets no line at all. The comparison is strict, so a result other than the
  // number 0 reaches the text.
  if (fee === 0) return null;
  return (
    <ZUITextView variant="Caption1-Reg" color="B03">
      {interpolate(texts.fee_text, { fee })}
    </ZUITextView>
  );
}
