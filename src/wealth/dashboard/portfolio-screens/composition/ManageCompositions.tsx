import { useState } from 'react';
import { View } from 'react-native';

import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useVerifiedUpdate } from '@/shared/verification/useVerifiedUpdate';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import type { PortfolioChange } from '@/store/portfolio/records';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import type { ChangingSectionProps } from '@/wealth/dashboard/portfolio-details/screen/sectionProps';
import { SectionCard } from '@/wealth/dashboard/shared/SectionCard';

import { ChangePortfolioPopup } from './ChangePortfolioPopup';
import { PREFERENCE_EVENTS } from './events';
import { findReitOption } from './reitOptions';

const ManageCompositionTestIDs = addPackage({
  CONTAINER: 'manage_composition_container',
  TITLE: 'manage_composition_title',
  DESCRIPTION: 'manage_composition_description',
  BUTTON: 'manage_composition_button',
});

const getPatchPayload = (type: string): PortfolioChange => ({ type });

/** Which of the two compositions a live REIT portfolio follows, and the way to the other one. */
export function ManageCompositions({ portfolio, onFetchPortfolioSuccess }: ChangingSectionProps) {
  const texts = useTranslations().portfolio;
  const styles = useStyles();
  const [isPopupVisible, setPopupVisible] = useState(false);
  const { update, isUpdating, otpStep } = useVerifiedUpdate(portfolio.id);
  const option = findReitOption(portfolio.type);
  if (!option || portfolio.status !== PortfolioStatusEnum.ACTIVE) return null;

  const showChangePortfolioPopUpFn = () => {
    setPopupVisible(true);
    logAnalytics(PREFERENCE_EVENTS.change(portfolio));
  };
  const onCloseChangePopup = () => {
    setPopupVisible(false);
    logAnalytics(PREFERENCE_EVENTS.cancel(portfolio));
  };
  const onSuccess = () => {
    onFetchPortfolioSuccess();
    logAnalytics(PREFERENCE_EVENTS.confirm(portfolio));
  };
  const callToChangePortfolioTypeAPI = (type: string) => update(getPatchPayload(type), onSuccess);
  const onChangePortfolioType = (type: string) => {
    setPopupVisible(false);
    callToChangePortfolioTypeAPI(type);
  };

  return (
    <View>
      <SectionCard
        title={texts.compositionOption}
        testID={ManageCompositionTestIDs.CONTAINER}
        titleTestID={ManageCompositionTestIDs.TITLE}
      >
        <View style={styles.option}>
          <ZUITextView variant="Sub2-Semi">{texts[option.name]}</ZUITextView>
          <ZUITextView
            variant="Body2-Reg"
            color="B03"
            testID={ManageCompositionTestIDs.DESCRIPTION}
          >
            {texts[option.explanation]}
          </ZUITextView>
        </View>
        <View style={styles.link}>
          <ZUITextButton
            upperCase
            icon={ArrowRight}
            iconAlignment="right"
            showLoader={isUpdating}
            testID={ManageCompositionTestIDs.BUTTON}
            onPress={showChangePortfolioPopUpFn}
          >
            {texts.changeButtonTitle}
          </ZUITextButton>
        </View>
      </SectionCard>
      <ChangePortfolioPopup
        isVisible={isPopupVisible}
        currentType={portfolio.type}
        onChange={onChangePortfolioType}
        onClose={onCloseChangePopup}
      />
      {otpStep}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  option: { gap: spacing.s1 },
  link: { flexDirection: 'row' },
}));
