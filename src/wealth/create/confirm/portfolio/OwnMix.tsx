/*
 * Lists the ETFs of a mix with their percentages, and offers a button back to the page where the
 * mix was put together. The button depends on two things: that page must be among the navigator's
 * routes, and the portfolio must not have been created yet.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { getNumberWithPercentSign } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import type { Share } from '@/store/portfolio/records';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';
import { FactRow } from '@/wealth/create/confirm/Fact';
import { Panel } from '@/wealth/create/confirm/Panel';
import { Section } from '@/wealth/create/confirm/Section';

/** The ETFs that the customer has put together, and the way back to them. */
export function OwnMix({ etfs, isLocked }: { etfs: Share[]; isLocked: boolean }) {
  const { fonts } = useTheme();
  const { navigate, getState } = useAppNavigation();
  const texts = useTranslations().confirmPortfolio;
  // Someone who got here without passing the cart has nothing to go back to, and sees the list
  // without the button.
  const hasCart = getState().routes.some(({ name }) => name === Routes.CUSTOM_PORTFOLIO_DATA);
  // The symbol is the row's key, so an ETF may occur just once in `etfs`. `isLocked` takes the
  // button away, since changing the mix after creation would no longer affect the portfolio.
  return (
    <Section caption={texts.composition}>
      <Panel>
        {etfs.map(({ symbol, value }) => (
          <FactRow key={symbol}>
            <ZUITextView variant="Body2-Reg">{symbol}</ZUITextView>
            <ZUITextView variant="Sub3-Semi" style={fonts.figures}>
              {getNumberWithPercentSign(value)}
            </ZUITextView>
          </FactRow>
        ))}
        {hasCart && !isLocked && (
          <ZUITextButton onPress={() => navigate(Routes.CUSTOM_PORTFOLIO_DATA)}>
            {texts.customise_cta}
          </ZUITextButton>
        )}
      </Panel>
    </Section>
  );
}
