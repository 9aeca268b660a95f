import { View } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as card from '@/forms-charts/icons/phosphor/identification-card';
import { useDocumentsToDo } from '@/home/cards/useDocumentsToDo';
import { selectTotalWorth } from '@/home/combined/header/worth';
import { useWealthKycData } from '@/home/portfolios/useWealthKycData';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getIsPortfoliosInfoFetched } from '@/store/ui/selectors';
import { selectOnboardingInfo } from '@/store/user/onboardingSelectors';
import { selectTransferInProcess } from '@/store/user/selectors';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { AccountOpeningStatus, selectAccountOpeningStatus } from './accountOpening';
import { HomeKycSkeleton } from './HomeKycSkeleton';

const { IN_PROGRESS, NOT_STARTED, AMENDMENT_REQUIRED, APPROVED } = AccountOpeningStatus;

const IdentityCard = createIcon(card.regular, phosphor);

/** What is left to do until the first investment. It goes once there is one. */
export function HomeKycContainer({ onAddFunds }: { onAddFunds: () => void }) {
  const styles = useStyles();
  const documents = useDocumentsToDo();
  const { brand_refresh, portfolioSection } = useTranslations();
  const { documents_card, processing_text, verified_text } = brand_refresh.homepage_screen;
  const status = useAppSelector(selectAccountOpeningStatus);
  const isAccountKnown = useAppSelector(selectOnboardingInfo) !== undefined;
  const isWorthKnown = useAppSelector(getIsPortfoliosInfoFetched);
  const hasInvested = useAppSelector(selectTotalWorth).value > 0;
  const isTransferOnItsWay = useAppSelector(selectTransferInProcess);
  const { showNudge, nudgeData } = useWealthKycData();
  if (status === APPROVED && hasInvested) return null;

  const texts: Record<AccountOpeningStatus, [label: string, description: string]> = {
    [IN_PROGRESS]: [processing_text, portfolioSection.documents_being_reviewed_text],
    [APPROVED]: [verified_text, portfolioSection.add_funds_activate_portfolio_text],
    [NOT_STARTED]: ['', portfolioSection.complete_onboarding_description],
    [AMENDMENT_REQUIRED]: ['', portfolioSection.attention],
  };
  const [label, description] = texts[status];
  return (
    <View style={styles.card}>
      {isAccountKnown && isWorthKnown ? (
        <>
          <View style={styles.row}>
            <ZUIIcon source={IdentityCard} color="B07" />
            <ZUITextView role="heading" variant="Sub2-Semi" style={styles.text}>
              {portfolioSection.almost_ready_text}
            </ZUITextView>
            {label !== '' && <Label text={label} />}
          </View>
          <ZUITextView variant="Body2-Reg" color="B03">
            {description}
          </ZUITextView>
          <Step
            name={documents_card.caption}
            label={label}
            ctaText={showNudge ? nudgeData.ctaText : documents_card.cta}
            onPress={showNudge ? nudgeData.onPress : documents.open}
          />
          <Step
            name={portfolioSection.addFunds}
            label={isTransferOnItsWay ? portfolioSection.waiting_for_funds_text : ''}
            ctaText={portfolioSection.fund_now_cta}
            onPress={onAddFunds}
          />
        </>
      ) : (
        <HomeKycSkeleton />
      )}
    </View>
  );
}

const Label = ({ text }: { text: string }) => (
  <ZUITextView variant="Caption1-Semi" style={useStyles().label}>
    {text}
  </ZUITextView>
);

interface StepProps {
  name: string;
  /** How far it is; without it there is something to do. */
  label: string;
  ctaText: string;
  onPress: () => void;
}

function Step({ name, label, ctaText, onPress }: StepProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={[styles.dot, label !== '' && styles.reached]} />
      <ZUITextView variant="Body2-Reg" style={styles.text}>
        {name}
      </ZUITextView>
      {label === '' ? (
        <ZUIButton size="small" containerStyle={styles.button} onPress={onPress}>
          {ctaText}
        </ZUIButton>
      ) : (
        <Label text={label} />
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    gap: spacing.s3,
    marginTop: spacing.s4,
    marginHorizontal: spacing.s4,
    padding: spacing.s4,
    borderWidth: 1,
    borderColor: colors.materialOutlineVariant,
    borderRadius: radius.m,
    backgroundColor: colors.W01,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, minHeight: 32 },
  text: { flex: 1 },
  label: {
    paddingHorizontal: spacing.s2,
    paddingVertical: spacing.s1,
    borderRadius: 4,
    backgroundColor: colors.G01,
  },
  dot: {
    width: 12,
    height: 12,
    borderWidth: 2,
    borderRadius: 6,
    borderColor: colors.B07,
  },
  reached: { backgroundColor: colors.B07 },
  button: { minWidth: 74 },
}));
