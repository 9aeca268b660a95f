import { useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { RebalanceStatus } from '@/constants/wealth';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as lock } from '@/forms-charts/icons/phosphor/lock';
import { regular as pencil } from '@/forms-charts/icons/phosphor/pencil-simple';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { COMPOSITION_EVENTS } from './events';
import { useComposition } from './useComposition';

const Lock = createIcon(lock, phosphor);
const Pencil = createIcon(pencil, phosphor);

/** Leads to the composition editor, or says why it doesn't. */
export function EditControl() {
  const texts = useTranslations().composition_screen;
  const { navigate } = useAppNavigation();
  const composition = useComposition();
  const [isExplanationVisible, setExplanationVisible] = useState(false);
  const { details, sourceScreen } = composition;
  const portfolioId = details.id;
  const reason = getLockReason(composition);
  if (portfolioId === undefined) return null;

  const navigateToEditComposition = () => {
    navigate(Routes.EDIT_PORTFOLIO, {
      portfolioId,
      previousScreen: Routes.COMPOSITION,
      isEditComposition: true,
      sourceScreen,
    });
    logAnalytics(COMPOSITION_EVENTS.edit('success', details));
  };
  const handleEditUnavailablePopup = (value: 'open' | 'close') => {
    setExplanationVisible(value === 'open');
    logAnalytics(COMPOSITION_EVENTS.lock(value, details));
  };

  if (!reason)
    return (
      <ZUIIconButton
        icon={Pencil}
        aria-label={texts.edit_cta}
        onPress={navigateToEditComposition}
      />
    );
  return (
    <>
      <ZUIIconButton
        icon={Lock}
        iconColor="B03"
        aria-label={texts.locked_title}
        onPress={() => handleEditUnavailablePopup('open')}
      />
      <ChoicePopup
        showTitleBar
        isVisible={isExplanationVisible}
        title={texts.locked_title}
        primaryText={texts.got_it_cta}
        onPrimaryPress={() => handleEditUnavailablePopup('close')}
        onDismiss={() => handleEditUnavailablePopup('close')}
      >
        <ZUITextView color="B03">{texts.locked_texts[reason]}</ZUITextView>
      </ChoicePopup>
    </>
  );
}

function getLockReason({
  isEditableType,
  customRebalancing: change,
  details,
}: ReturnType<typeof useComposition>) {
  if (!isEditableType) return 'managed';
  if (change === RebalanceStatus.REQUESTED || change === RebalanceStatus.IN_PROGRESS)
    return 'changing';
  return details.status === PortfolioStatusEnum.ACTIVE ? undefined : 'unfunded';
}
