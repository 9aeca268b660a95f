/*
 * Builds the details page of one ETF from the route's params and the ETF record they carry. The
 * description, key figures and lists are worked out again on each render, and a part without data
 * is left out. The page holds the state of the pop-up that explains a figure: PointerList reports
 * the index of a press, and gets it back together with the flag that shows the pop-up. The same
 * params also feed the bar in the footer, when they ask for one.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { spacing } from '@/ui/theme/tokens';
import { getEtfDescription, getEtfTraits } from '@/wealth/catalogue/store/etfDetails';
import { BuilderPage } from '@/wealth/create/custom/BuilderPage';
import { PastReturns } from '@/wealth/information/past-returns/OvraSelectReturnsCard';

import { AddRemoveBar } from './AddRemoveBar';
import { PointerList } from './PointerList';
import { getPointers } from './pointers';
import { TopList } from './TopList';

/** What one ETF is, costs, has returned and holds. */
export function ETFDetails() {
  const params = useParams(Routes.ETF_DETAILS);
  const { etf, portfolioType, isThemeDark = false, showAddRemoveEtfCta, showDisclaimer } = params;
  const texts = useTranslations().etf_details_screen;
  const { goBack } = useAppNavigation();
  // Closing the pop-up clears only the flag below and leaves this index in place, so the title and
  // text stay defined after `showInfoModal` turns false.
  const [itemPressed, setItemPressed] = useState<number>();
  const [showInfoModal, setShowInfoModal] = useState(false);

  const traits = getEtfTraits(etf);
  // `||` lets an empty objective fall through to the catalogue's text. The heading further down
  // uses `??` instead, which passes over a display name only if it is null or undefined.
  const description = etf.objective || getEtfDescription(etf);
  // Figures that the ETF lacks are already dropped here, so an index refers to this shortened
  // array and not to `detail_keys`. If the second of four is missing, index 1 is the third figure.
  const pointers = getPointers(etf, texts.detail_keys);
  // Without holdings all three are undefined, and each TopList then falls back to its empty
  // default and renders nothing.
  const { topTenHoldings, sectorsData, countriesData } = etf.holdings ?? {};
  const explain = (index: number) => {
    setItemPressed(index);
    setShowInfoModal(true);
  };

  return (
    <ThemeScope isDark={isThemeDark}>
      <BuilderPage
        title={etf.symbol}
        onBack={goBack}
        footer={showAddRemoveEtfCta && <AddRemoveBar {...params} />}
      >
        <View style={{ gap: spacing.s1 }}>
          <ZUITextView role="heading" variant="Sub2-Semi">
            {etf.displayName ?? etf.name}
          </ZUITextView>
          {traits && (
            <ZUITextView variant="Caption1-Reg" color="B03">
              {[traits.geography, traits.sector].filter(Boolean).join(' · ')}
            </ZUITextView>
          )}
        </View>
        {description ? <DescriptionView description={description} /> : null}
        {pointers.length > 0 && (
          <PointerList
            pointerData={pointers}
            isThemeDark={isThemeDark}
            showInfoModal={showInfoModal}
            itemPressed={itemPressed}
            onItemPress={explain}
            onClose={() => setShowInfoModal(false)}
          />
        )}
        <PastReturns
          isETFDetailsPage
          etfSymbol={etf.symbol}
          portfolioType={portfolioType}
          isThemeDark={isThemeDark}
          showDisclaimer={showDisclaimer}
        />
        <TopList listHeader={texts.top_holdings_text} listData={topTenHoldings} />
        <TopList listHeader={texts.sectors_text} listData={sectorsData} />
        <TopList
          listHeader={texts.countries_text}
          listData={countriesData?.map(({ country, percentage }) => ({
            name: country,
            percentage,
          }))}
        />
      </BuilderPage>
    </ThemeScope>
  );
}

function DescriptionView({ description }: { description: string }) {
  return <ZUITextView variant="Body2-Reg">{description}</ZUITextView>;
}
