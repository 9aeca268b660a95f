import { Fragment } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { spacing } from '@/ui/theme/tokens';
import { SelectPortfolioCardReskin } from '@/wealth/catalogue/select-portfolio/card/SelectPortfolioCardReskin';

import { ScrollWithFocus } from './ScrollWithFocus';
import type { ListProps } from './Selection';

/** The portfolios that suit, one category below the other. */
export function SuitableList({ categories, content, onBrowse, onConfirm }: ListProps) {
  const texts = useTranslations().suitability_screen;
  return (
    <ScrollWithFocus>
      <View style={{ gap: spacing.s2, marginTop: spacing.s2 }}>
        <ZUITextView role="heading" variant="Price4-Reg">
          {texts.selection_title}
        </ZUITextView>
        <ZUITextView variant="Body2-Reg" color="B03">
          {texts.selection_description_text}
        </ZUITextView>
      </View>
      {categories.map(({ key, category, label, portfolios }) => (
        <Fragment key={key}>
          <ZUITextView
            upperCase
            role="heading"
            variant="Label3-Wide"
            color="B03"
            style={{ marginTop: spacing.s2 }}
          >
            {label}
          </ZUITextView>
          {portfolios.map((entry) => (
            <SelectPortfolioCardReskin
              key={entry.portfolioType}
              data={entry}
              category={category}
              riskDesc={content.riskRatingData}
              riskRatingDescription={content.riskRatingDescriptions}
              submitCtaText={texts.select_cta}
              showBrowse={key.toLowerCase() !== 'custom'}
              onBrowse={() => onBrowse(entry)}
              onConfirmPortfolio={() => onConfirm(entry)}
            />
          ))}
        </Fragment>
      ))}
    </ScrollWithFocus>
  );
}
