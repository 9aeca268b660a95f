/*
 * Shows the terms of one portfolio, takes a name and, in Hong Kong, an instruction for maturity,
 * and hands both to the lock-in. The portfolio comes from the store, which is loaded again on
 * focus and by the look-out, so the terms can change while the page is open. The choices live in
 * local state and reach the server only through the submit button. Once the store says that the
 * rate is locked in, the same page turns into a notice whose button opens the portfolio.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useLookOut } from '@/app/product/useFreshMoney';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { MaturityOptionsEnum, type PortfolioType } from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { getIsLockedIn, getPortfolio } from '@/store/portfolio/selectors';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { loadPortfolios } from '@/store/user/accountThunks';
import { FullScreenLoader } from '@/ui/feedback/FullScreenLoader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { KeyboardSpace } from '@/ui/modals/KeyboardSpace';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';
import { Disclaimer } from '@/wealth/create/confirm/Disclaimer';
import { effectiveName, NameField } from '@/wealth/create/confirm/NameField';
import { Notes } from '@/wealth/create/confirm/Notes';
import { Section } from '@/wealth/create/confirm/Section';
import { SubmitBar } from '@/wealth/create/confirm/SubmitBar';
import { getMaturityPeriod } from '@/wealth/dashboard/portfolio-cards/cards/guaranteed/maturityPeriod';

import { LOCK_IN_EVENTS } from './events';
import { InfoSection } from './InfoSection';
import type { LockInParams } from './params';
import { ReinvestInstruction } from './ReinvestInstruction';
import { useLockIn } from './useLockIn';
import { useOpenLockedPortfolio } from './useOpenLockedPortfolio';

const { REINVEST, PAYOUT_TO_WALLET } = MaturityOptionsEnum;

/** Fixes the rate on offer of a guaranteed portfolio whose money has arrived. */
export function LockInConfirmationContainer(params: LockInParams) {
  const styles = useStyles();
  const strings = useTranslations();
  const texts = strings.lockin_confirmation_screen;
  // Decides three things below: whether the switch is shown, whether the renewal sentence appears,
  // and which maturity option is sent.
  const { isHK } = useProductAndCountry();
  // The rate may have changed since the card showed it.
  const load = useStoreLoad(loadPortfolios(), {
    refreshOnFocus: true,
  });
  // An offer ends at midnight, also while the customer looks at it.
  useLookOut(true, load.retry);
  const portfolio = useAppSelector((state) => getPortfolio(state, params.portfolioId));
  // Undefined until something is typed, which keeps "untouched" apart from a typed text;
  // effectiveName gets the portfolio's own name beside it. The state sits in this component, above
  // the early return, so a loader in between doesn't lose it.
  const [name, setName] = useState<string>();
  // Starts at REINVEST for everybody, also outside Hong Kong, where it is neither shown nor sent.
  const [reinvestOption, setReinvestOption] = useState<MaturityOptionsEnum>(REINVEST);
  const openPortfolio = useOpenLockedPortfolio(params);
  const details = portfolio?.guaranteedPortfolioDetails;
  // The details of this render go along as the terms that the customer has seen, and the lock-in
  // checks against them before it sends anything. They may still be undefined here, because hooks
  // have to run before the early return below. On success openPortfolio leaves the page.
  const { lockIn, isLockingIn } = useLockIn(Number(params.portfolioId), details, openPortfolio);

  const bar = { product: ProductEnum.WEALTH, title: texts.screen_title, showBackButton: true };
  // Below this point portfolio and details are known to exist, and the callbacks rely on that. A
  // load that worked but brought no such portfolio, or one without guaranteed details, ends in
  // LoadFailed with a retry.
  if (load.isLoading || load.hasFailed || !portfolio || !details)
    return (
      <View style={styles.page}>
        <AnimatedBarWrapper {...bar}>
          {load.isLoading ? <FullScreenLoader /> : <LoadFailed onRetry={load.retry} />}
        </AnimatedBarWrapper>
      </View>
    );

  // Changes the local choice and logs it next to the message and option that the portfolio holds
  // so far. Nothing is saved yet: that happens in confirm.
  const onReinvestChange = (option: MaturityOptionsEnum) => {
    setReinvestOption(option);
    const { maturityStateMessage, maturityOptionInfo } = details;
    logAnalytics(
      LOCK_IN_EVENTS.maturityChange(
        option,
        maturityStateMessage,
        maturityOptionInfo.maturityOption,
      ),
    );
  };
  // Outside Hong Kong the state still says REINVEST, though nobody was asked, so PAYOUT_TO_WALLET
  // is sent in its place. The name is resolved here, so an untouched field sends the portfolio's
  // present name.
  const confirm = () =>
    lockIn({
      name: effectiveName(name, portfolio.name),
      maturityOption: isHK ? reinvestOption : PAYOUT_TO_WALLET,
    });

  // As it turns out after an answer that was lost.
  const isLockedIn = getIsLockedIn(portfolio) && !isLockingIn;
  // The entry for the portfolio's period may be missing, hence the optional access to its date and
  // label below.
  const term = details.tenureDetails[getMaturityPeriod(portfolio)];
  const date = getDate(term?.maturityDate);
  const isRenewed = isHK && reinvestOption === REINVEST;
  // One or two lines under the button. With REINVEST in Hong Kong the same date is used twice, as
  // the end of this term and the start of the next; after a switch to payout only the first line
  // is left.
  const start = [
    interpolate(texts.start_text, { date }),
    ...(isRenewed ? [interpolate(texts.renewal_text, { date, tenure: term?.label })] : []),
  ].join('\n');
  const { title_text, bullet_points_list } = texts.lockin_deposit_prevention_section;
  // Filled into the notes wherever a bullet has a place for it; it depends on the portfolio's
  // type.
  const time = strings.portfolio.portfolioMaturityTime[portfolio.type as PortfolioType];
  return (
    <KeyboardSpace style={styles.page}>
      <AnimatedBarWrapper {...bar}>
        <View style={styles.content}>
          {isLockedIn && <ZUIBanner showInfoIcon type="success" text={texts.locked_in_text} />}
          <InfoSection portfolio={portfolio} />
          <Section caption={texts.customise_text}>
            <NameField
              label={texts.text_input_label}
              ownName={portfolio.name}
              value={isLockedIn ? undefined : name}
              isLocked={isLockedIn}
              onChange={setName}
            />
            {isHK && !isLockedIn && (
              <ReinvestInstruction
                portfolio={portfolio}
                reinvestOption={reinvestOption}
                onReinvestChange={onReinvestChange}
              />
            )}
          </Section>
          <Notes
            caption={title_text}
            notes={bullet_points_list.map((note) => interpolate(note, { time }))}
          />
          <Disclaimer title={texts.accordian_title_text} description={texts.accordian_body_text} />
        </View>
      </AnimatedBarWrapper>
      <SubmitBar
        text={isLockedIn ? strings.portfolios_tab.view_portfolio_cta : texts.cta_text}
        note={isLockedIn ? undefined : (details.lockInDisabledMessage ?? start)}
        isBusy={isLockingIn}
        onPress={isLockedIn ? openPortfolio : confirm}
      />
    </KeyboardSpace>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  content: { gap: spacing.s6, paddingHorizontal: spacing.s4, paddingVertical: spacing.s6 },
}));
