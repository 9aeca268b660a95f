import { View } from 'react-native';

import { DeepLinkService } from '@/app/links/deepLinkService';
import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { AddNewButton } from '@/funding/withdrawals/shared/AddNewButton';
import type { Translations } from '@/localisation/strings';
import { useAppSelector } from '@/store/hooks';
import { selectWealthTransferablePortfolios } from '@/store/trade-user/selectors';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { useDelay } from '@/ui/hooks/useDelay';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { useDestinationStyles } from './destinationStyles';

/** Milliseconds until the flow for a new portfolio opens. */
const ADDING_DELAY = 300;

interface DestinationDetailsProps {
  portfolioName: string | undefined;
  onChange: () => void;
  strings: Translations['at']['fund_withdrawal_screen'];
}

/** The portfolio that a transfer goes to, or the way to a first one. */
export function DestinationDetails({ portfolioName, onChange, strings }: DestinationDetailsProps) {
  const styles = useDestinationStyles();
  const after = useDelay();
  const hasPortfolios = Boolean(useAppSelector(selectWealthTransferablePortfolios)?.length);
  const addPortfolio = () =>
    after(ADDING_DELAY, () =>
      DeepLinkService.setDeepLinkData({
        skipDelay: true,
        url: '/goto/ChoosePortfolioNew?isLoginRequired=true',
        isAuthPath: true,
      }),
    );
  return (
    <View>
      <FieldLabel text={strings.transfer_to_text} variant="Caption4-Input" />
      {hasPortfolios ? (
        <AnimatedRipple
          role="button"
          aria-label={`${strings.transfer_to_text}: ${portfolioName ?? strings.select_portfolio_text}`}
          scaleOnPress={false}
          style={styles.field}
          onPress={onChange}
        >
          <ZUITextView
            variant={portfolioName ? 'Sub3-Semi' : 'Body2-Reg'}
            color={portfolioName ? 'B01' : 'B03'}
            style={styles.text}
          >
            {portfolioName ?? strings.select_portfolio_text}
          </ZUITextView>
          <ZUIIcon source={CaretDown} size={16} color="B01" />
        </AnimatedRipple>
      ) : (
        <AddNewButton
          title={strings.select_portfolio_modal.add_new_cta}
          style={styles.field}
          onPress={addPortfolio}
        />
      )}
    </View>
  );
}
