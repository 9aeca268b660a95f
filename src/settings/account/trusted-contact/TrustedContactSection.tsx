import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { ic_edit } from '@/forms-charts/icons/ic_edit';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useCardStyles } from '@/settings/account/personal-details/useCardStyles';
import { TRUSTED_CONTACT_EVENTS } from '@/settings/event-tables/trustedContactEvents';
import { useAppSelector } from '@/store/hooks';
import { getTrustedContactDetails } from '@/store/user/selectors';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { FormTestIDs, TrustedContactSectionTestIDs } from './testIDs';
import { writeAddress } from './writeAddress';

/** Whom we may call about this customer, and the way to change that. */
export function TrustedContactSection() {
  const { navigate } = useAppNavigation();
  const { brand_refresh, trustedContactDetails: texts } = useTranslations();
  const styles = useStyles();
  const cardStyles = useCardStyles();
  const contact = useAppSelector(getTrustedContactDetails);
  const openForm = () => {
    logAnalytics(TRUSTED_CONTACT_EVENTS.truestedContactsClick());
    navigate(Routes.TRUSTED_CONTACT);
  };
  const lines = [
    contact?.email,
    contact?.phone?.replace('-', ' '),
    contact?.address && writeAddress(contact.address),
  ];
  return (
    <View testID={TrustedContactSectionTestIDs.CONTAINER}>
      <ZUITextView
        upperCase
        role="heading"
        variant="Label4-Wide"
        color="B03"
        style={cardStyles.heading}
      >
        {brand_refresh.trusted_contact_screen.header_caption}
      </ZUITextView>
      <View style={[cardStyles.card, styles.row]}>
        <View style={styles.texts}>
          {contact ? (
            <>
              <ZUITextView variant="Sub3-Semi">
                {`${contact.firstName} ${contact.lastName}`}
              </ZUITextView>
              {lines.map(
                (line) =>
                  line && (
                    <ZUITextView key={line} variant="Caption1-Reg" color="B03">
                      {line}
                    </ZUITextView>
                  ),
              )}
            </>
          ) : (
            <>
              <ZUITextView variant="Body2-Reg">{texts.description}</ZUITextView>
              <ZUITextButton testID={FormTestIDs.EDIT} style={styles.add} onPress={openForm}>
                {texts.add_cta}
              </ZUITextButton>
            </>
          )}
        </View>
        {contact && (
          <ZUIIconButton
            icon={ic_edit}
            size={18}
            hitSlop={20}
            scale={0.8}
            showRipple={false}
            aria-label={texts.edit_cta}
            testID={FormTestIDs.EDIT}
            onPress={openForm}
          />
        )}
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s4, padding: spacing.s4 },
  texts: { flex: 1, gap: spacing.s1 },
  add: { alignSelf: 'flex-start' },
}));
