import { useTranslations } from '@/localisation/context';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { SummaryLink } from '@/wealth/create/summary/SummaryLink';
import { EtfCard } from '@/wealth/information/composition/EtfCard';

import {
  ADD,
  type ContainerProps,
  EDIT,
  type EditVariantProps,
  type VariantProps,
} from './ContainerProps';
import { FigureCards } from './FigureCards';
import { Heading } from './Heading';
import { PortfolioDescription } from './PortfolioDescription';
import { SummaryLayout } from './SummaryLayout';
import { SwitchPortfolioPopup } from './SwitchPortfolioPopup';
import { useSummary } from './useSummary';

export const AddPortfolioThemeContainer = (props: VariantProps) => (
  <ThemeContainer {...ADD} {...props} />
);

export const EditPortfolioThemeContainer = (props: EditVariantProps) => (
  <ThemeContainer {...EDIT} {...props} />
);

function ThemeContainer(props: ContainerProps) {
  const { portfolioType: theme, onCustomise } = props;
  const texts = useTranslations().portfolioData.themePage;
  const summary = useSummary(props, { theme });
  const [isAsking, ask, stopAsking] = useBooleanState();
  const description = texts.theme_description[theme];
  const customise = () => {
    stopAsking();
    onCustomise?.();
  };
  return (
    <SummaryLayout {...summary.layout}>
      <Heading portfolioType={theme}>
        <PortfolioDescription
          firstSection={description?.first_section}
          secondSection={description?.second_section}
        />
        {onCustomise && <SummaryLink onPress={ask}>{texts.customise_cta}</SummaryLink>}
      </Heading>
      <FigureCards summary={summary} showForecast={false}>
        <EtfCard
          portfolioType={theme}
          isThemeDark={props.isThemeDark ?? false}
          downsideRisk={summary.card.risk}
        />
      </FigureCards>
      <SwitchPortfolioPopup visible={isAsking} onConfirm={customise} onClose={stopAsking} />
    </SummaryLayout>
  );
}
