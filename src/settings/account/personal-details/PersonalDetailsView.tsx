import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';

import { apiAction } from '@/app/request/apiAction';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { COUNTRIES } from '@/constants/countries';
import { ApiUrls } from '@/constants/endpoints';
import { useLocale } from '@/localisation/context';
import { ViewPersonalDetailCpf } from '@/onboarding/identity/my-info/legacy/ViewPersonalDetailCpf';
import { logAnalytics } from '@/services/analytics/logEvent';
import { CloseAccountSection } from '@/settings/account/hub/CloseAccountSection';
import { TrustedContactSection } from '@/settings/account/trusted-contact/TrustedContactSection';
import { ContactNote } from '@/settings/support/ContactNote';
import { useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { getMyInfoExtraData } from '@/store/user/onboardingSelectors';
import type { KycAnswer } from '@/store/user/records';
import { setKycDetails } from '@/store/user/slice';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { makeStyles } from '@/ui/theme/useTheme';

import { ContactCard } from './ContactCard';
import type { PersonalDetails } from './fields/fields.types';
import { Item } from './Item';
import { ViewPersonalDetailTax } from './tax/ViewPersonalDetailTax';
import { testIds } from './testIds';
import { useCardStyles } from './useCardStyles';
import { useSections } from './usePersonalDetails';

const SCREEN_LOAD = [
  'screen_load',
  'settings_personal_details',
  [],
  'Personal details screen',
] as const;

/** What the government gave with the identity. Nothing else needs it once the account is open. */
const fetchGovernmentData: AppThunk = (dispatch) => {
  dispatch(
    apiAction<KycAnswer>({
      url: ApiUrls.ACCOUNT_KYC_DETAILS,
      onSuccess: (details) => dispatch(setKycDetails(details)),
    }),
  );
};

interface PersonalDetailsViewProps {
  userDetails: PersonalDetails;
  showTrustedContactDetails?: boolean;
}

export function PersonalDetailsView({
  userDetails,
  showTrustedContactDetails = false,
}: PersonalDetailsViewProps) {
  const { appCountry, strings } = useLocale();
  const { tax_caption, cpf_caption, contact_text } = strings.personal_details_view;
  const styles = useStyles();
  const cardStyles = useCardStyles();
  const hasSharedCpf = useAppSelector(getMyInfoExtraData) ?? false;
  const sections = useSections(userDetails);
  const government = useStoreLoad(fetchGovernmentData, { isEnabled: appCountry === COUNTRIES.SG });
  useEffect(() => logAnalytics(SCREEN_LOAD), []);

  const items: ReactNode[] = sections.map((item) => <Item key={item.title} item={item} />);
  if (userDetails.taxInformation?.length)
    items.push(
      <Item key="tax" item={{ title: tax_caption }}>
        <ViewPersonalDetailTax />
      </Item>,
    );
  if (hasSharedCpf)
    items.push(
      <Item key="cpf" item={{ title: cpf_caption }}>
        <View style={styles.cpf}>
          <ViewPersonalDetailCpf />
        </View>
      </Item>,
    );
  if (government.hasFailed)
    items.push(<LoadFailed key="failed" compact onRetry={government.retry} />);
  return (
    <View testID={testIds.DETAILS_CONTAINER} style={styles.page}>
      <View style={cardStyles.card}>
        {items.map((item, index) => (
          <View key={index}>
            {item}
            {index < items.length - 1 && <ZUIDivider style={styles.divider} />}
          </View>
        ))}
      </View>
      <ContactCard />
      <ContactNote text={contact_text} />
      {showTrustedContactDetails && <TrustedContactSection />}
      <CloseAccountSection />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { gap: spacing.s6, paddingHorizontal: spacing.s4, paddingVertical: spacing.s4 },
  cpf: { paddingBottom: spacing.s4 },
  divider: { marginHorizontal: spacing.s4 },
}));
