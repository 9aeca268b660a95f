/*
 * Lists three points under one heading, each an icon from `PATH_ICONS` paired with a translated
 * text.
 */
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';

import { CardBody } from './CardBody';
import { PATH_ICONS } from './pathIcons';
import { PointsPanel } from './PointsPanel';

/** What a protected portfolio covers, and what it gives up for that. */
export function ProtectedPath({ portfolioType }: PopupCardProps) {
  const texts = useTranslations().select_portfolio_popup_tabs.protected_content;
  // This changes the first point only. Any type other than the buffer one falls back to the
  // general protection text, so growth and term must be worded to suit both.
  const isBuffer = portfolioType === PORTFOLIO_TYPES.BUFFER_PROTECTED;
  return (
    <CardBody>
      <PointsPanel
        heading={texts.heading}
        points={[
          [PATH_ICONS.protection, isBuffer ? texts.buffer_text : texts.protection_text],
          [PATH_ICONS.growth, texts.growth_text],
          [PATH_ICONS.term, texts.maturity_text],
        ]}
      />
    </CardBody>
  );
}
