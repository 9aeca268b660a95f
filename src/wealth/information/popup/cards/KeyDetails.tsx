/*
 * Shows a panel of translated points, each with the same bullet icon, above the disclaimer that
 * GuaranteedReturns also uses. It takes no props: the content is the same for every portfolio.
 */
import { useTranslations } from '@/localisation/context';
import { DisclaimerPopup } from '@/wealth/information/popup/shared/DisclaimerPopup';

import { CardBody } from './CardBody';
import { PATH_ICONS } from './pathIcons';
import { PointsPanel } from './PointsPanel';

/** What to know before locking in US dollars. */
export function KeyDetails() {
  const texts = useTranslations().select_portfolio_popup_tabs;
  const { heading, points } = texts.key_details_content;
  return (
    <CardBody>
      <PointsPanel heading={heading} points={points.map((text) => [PATH_ICONS.bullet, text])} />
      <DisclaimerPopup disclaimerText={texts.plova_guarnteed_disclaimer_text} />
    </CardBody>
  );
}
