/*
 * Draws the form on which a chosen portfolio is named, given its deposits and sent off. One `form`
 * state, started from the route's portfolio and the start data, is turned into a request body at
 * every render, and the catalogue entry, the minimum and the error text follow from that. Child
 * controls report back through `change`, while a typed name is held apart. Submitting passes the
 * same body to `create`, unless the first deposit is below the minimum. Once the portfolio is
 * created, its fields are locked and the button reads "continue", but keeps its handler.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getPortfolioMetadata } from '@/app/init/store/selectors';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { formatNumberWithCommas, getCurrencySymbol } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { selectSuitabilityDataId } from '@/store/user/onboardingSelectors';
import { FullScreenLoader } from '@/ui/feedback/FullScreenLoader';
import { showToast } from '@/ui/feedback/showToast';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { getPortfolioDetails } from '@/utils/portfolioDetails';
import { getIsSGIncomePortfolio } from '@/utils/portfolios';
import { AdvisorCard } from '@/wealth/create/confirm/AdvisorCard';
import { AmountField } from '@/wealth/create/confirm/AmountField';
import { ChosenPortfolioCard } from '@/wealth/create/confirm/ChosenPortfolioCard';
import { logConfirmationLoad } from '@/wealth/create/confirm/confirmationEvents';
import { FormPage } from '@/wealth/create/confirm/FormPage';
import { effectiveName, NameField } from '@/wealth/create/confirm/NameField';
import type { ConfirmPortfolioParams } from '@/wealth/create/confirm/params';
import { Section } from '@/wealth/create/confirm/Section';
import { SubmitBar } from '@/wealth/create/confirm/SubmitBar';
import { useCatalogueEntry } from '@/wealth/create/confirm/useCatalogueEntry';
import { useDepositCurrency } from '@/wealth/create/confirm/useDepositCurrency';

import { DividendOptions } from './DividendOptions';
import { isKnownByTheme, type PortfolioForm, prepareForm, toRequest } from './form';
import { FundTerms } from './FundTerms';
import { OwnMix } from './OwnMix';
import { PlovaUsdSection } from './PlovaUsdSection';
import { isReit, ReitOptions } from './ReitOptions';
import { testIds } from './testIds';
import { useConfirmation } from './useConfirmation';

export function ConfirmPortfolioForm({ params }: { params: ConfirmPortfolioParams }) {
  const { confirmPortfolio: texts, general } = useTranslations();
  const metadata = useAppSelector(getPortfolioMetadata);
  const suitabilityDataId = useAppSelector(selectSuitabilityDataId);
  // The initialiser runs at mount alone, so params or metadata that change later don't overwrite
  // what the customer has entered. The page above sets a `key` to get a fresh form for another
  // portfolio.
  const [form, setForm] = useState(() => prepareForm(params.portfolio, metadata));
  // Undefined until something is typed. Being separate from `form.name`, it survives a switch
  // between the REIT types, which replaces the portfolio's own name.
  const [typedName, setTypedName] = useState<string>();
  const [isAmountChecked, checkAmount] = useBooleanState();
  const [isLoading, setLoading] = useState(false);
  const { create, isCreating, isCreated } = useConfirmation(params);

  const { type } = form;
  const name = effectiveName(typedName, form.name);
  // Built during render, not just on submit, because the page shows parts of it: `etfs` decides
  // whether the mix appears, and `theme` picks the catalogue entry. For a customised theme `theme`
  // is null, so the lookup falls back to the type.
  const body = toRequest({ ...form, name }, params, suitabilityDataId);
  const catalogue = useCatalogueEntry(body.theme ?? type);
  const { entry } = catalogue;
  const currency = useDepositCurrency(type);

  // An effect event reads the current values without making them dependencies. Portfolios that
  // share a type are logged by theme, the others by type.
  const logLoad = useEffectEvent(() =>
    logConfirmationLoad(isKnownByTheme(params.portfolio) ? form.theme : type, params),
  );
  // The empty list ties the log to opening the form; switching the REIT type later doesn't log
  // another load.
  useEffect(() => logLoad(), []);

  // Without a catalogue entry or a minimum in it, `minimum` stays undefined, the terms aren't
  // drawn and the limit below counts as 0.
  const least = entry?.minimumInvestment;
  const minimum = least && getCurrencySymbol(least.currency) + formatNumberWithCommas(least.value);
  // An empty deposit counts as 0. With a minimum of 10,000, a deposit of 9,999 is too little and
  // 10,000 passes.
  const isTooLittle = (form.depositOneTime ?? 0) < (least?.value ?? 0);
  const tooLittleText = interpolate(texts.min_investment_error_text, { amount: minimum });

  // Merges into the state held at that moment, so two changes made before the next render both
  // survive.
  const change = (fields: Partial<PortfolioForm>) => setForm((held) => ({ ...held, ...fields }));
  // The name goes with the type, since the request would otherwise carry the old type's name. A
  // type that the metadata lacks leaves the name as it is.
  const changeType = (next: string) =>
    change({ type: next, name: getPortfolioDetails(metadata, next)?.name ?? form.name });
  // The minimum is checked before `create`, so a deposit that is too small never becomes a
  // request. `checkAmount` also brings up the error at the field, which otherwise waits for the
  // first blur.
  const handleSubmit = () => {
    if (!isTooLittle) return create(body);
    checkAmount();
    // The field may be out of sight.
    showToast(tooLittleText, { type: 'error' });
  };

  // `isBusy` follows the creation, while `disabled` follows the loading of the US dollar figures,
  // reported by `PlovaUsdSection`.
  const footer = (
    <SubmitBar
      text={isCreated ? general.continue_cta : texts.createCta}
      isBusy={isCreating}
      disabled={isLoading}
      testID={testIds.SUBMIT_BUTTON}
      onPress={handleSubmit}
    />
  );
  // The loader lies over the form instead of replacing it. `PlovaUsdSection` has to stay mounted
  // underneath, because its effect is what sets `isLoading` back to false.
  return (
    <View style={styles.page}>
      <FormPage isCreated={isCreated} footer={footer}>
        <ChosenPortfolioCard {...catalogue} isOwnMix={Boolean(body.etfs)} />
        {minimum && <FundTerms minimum={minimum} subscriptionDate={entry?.subscriptionDate} />}
        {body.etfs && <OwnMix etfs={body.etfs} isLocked={isCreated} />}
        {isReit(type) && <ReitOptions type={type} disabled={isCreated} onChange={changeType} />}
        {(isReit(type) || getIsSGIncomePortfolio(type)) && (
          <DividendOptions
            value={form.dividendOption}
            disabled={isCreated}
            onChange={(dividendOption) => change({ dividendOption })}
          />
        )}
        <Section caption={texts.plan_caption}>
          <NameField
            label={texts.nameLabel}
            ownName={form.name}
            value={typedName}
            isLocked={isCreated}
            testID={testIds.PORTFOLIO_NAME}
            onChange={setTypedName}
          />
          <AmountField
            label={interpolate(texts.lumpsum_label, { currency })}
            amount={form.depositOneTime ?? 0}
            error={isAmountChecked && isTooLittle ? tooLittleText : undefined}
            isLocked={isCreated}
            testID={testIds.LUMPSUM_FIELD}
            onChange={(depositOneTime) => change({ depositOneTime })}
            onBlur={checkAmount}
          />
          <AmountField
            label={interpolate(texts.monthly_label, { currency })}
            amount={form.depositMonthly ?? 0}
            isLocked={isCreated}
            testID={testIds.MONTHY_SUM_FIELD}
            onChange={(depositMonthly) => change({ depositMonthly })}
          />
          <ZUITextView variant="Caption1-Reg" color="B03">
            {texts.plan_text}
          </ZUITextView>
        </Section>
        {type === PORTFOLIO_TYPES.PLOVA_USD && <PlovaUsdSection showLoader={setLoading} />}
        <AdvisorCard portfolioType={type} testID={testIds.ADVISORY_CTA} />
      </FormPage>
      {isLoading && (
        <View style={StyleSheet.absoluteFill}>
          <FullScreenLoader />
        </View>
      )}
    </View>
  );
}

/**
 * The loader fills this view, so the view itself has to take up the whole page.
 */
const styles = StyleSheet.create({ page: { flex: 1 } });
