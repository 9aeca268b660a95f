/*
 * Builds the second page's one question, which asks the customer to confirm three points, and the
 * validation for it. The product decides the field's name and the tutorial named in the first
 * point.
 */
import { ProductEnum } from '@/constants/products';
import { Interpolate } from '@/localisation/interpolate';
import { LINKS } from '@/onboarding/assessment/links';
import { openURL } from '@/services/openURL';
import { InlineLink } from '@/ui/text/InlineLink';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { type KnowledgeStrings, type Question, requireAnswers, yesOrNo } from './question';
import { RadioWithTooltip } from './RadioWithTooltip';

/**
 * The names differ from the first page's, so both answers fit in one record: getSecondPageUpdate
 * can merge isCarSecondScreeningPassed next to isCarFirstScreeningPassed without overwriting it.
 */
const nameOf = (product: ProductEnum) =>
  product === ProductEnum.ACTIVE_TRADING
    ? 'isCarSecondScreeningPassed'
    : 'isCkaSecondScreeningPassed';

/** `variant` is that of the other points, which the control draws. */
export function getNextTradeFields(
  strings: KnowledgeStrings,
  product: ProductEnum,
  variant: 'Body2-Reg' | 'Caption1-Reg' = 'Body2-Reg',
): Question[] {
  const tutorial =
    product === ProductEnum.ACTIVE_TRADING
      ? strings.is_online_tutorial_for_investment_passed_text
      : strings.is_ABS_online_tutorial_for_investment_passed_text;
  // The shorthand below makes this constant's name the key that Interpolate receives, so renaming
  // it changes that key as well.
  const SGXComponent = <InlineLink underlined onPress={() => openURL(LINKS.SGX)} />;
  // The first point holds a link and is therefore drawn here, in the caller's variant; the other
  // two are plain texts.
  return [
    {
      name: nameOf(product),
      component: RadioWithTooltip,
      label: strings.you_confirm_text,
      points: [
        <ZUITextView key="tutorial" variant={variant} color="B03">
          <Interpolate str={tutorial} components={{ SGXComponent }} />
        </ZUITextView>,
        strings.is_online_tutorial_for_investment_score_above50_text,
        strings.not_rejected_by_other_vendors_text,
      ],
      showPoints: true,
      showBullets: true,
      options: yesOrNo(strings),
    },
  ];
}

export const getNextTradeValidations = (product: ProductEnum) => requireAnswers(nameOf(product));
