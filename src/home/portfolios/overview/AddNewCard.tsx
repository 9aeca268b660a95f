import { memo } from 'react';
import { View } from 'react-native';

import { EmptyDrawing } from '@/assets/vectors/EmptyDrawing';
import { useTranslations } from '@/localisation/context';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { OverviewCardWrapper } from '@/ui/surfaces/OverviewCardWrapper';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface AddNewCardProps {
  navigateToAddPortfolio: () => void;
}

/** Leads to the choice of a new portfolio. */
export const AddNewCard = memo(function AddNewCard({ navigateToAddPortfolio }: AddNewCardProps) {
  const styles = useStyles();
  const { portfolios_tab, general } = useTranslations();
  return (
    <OverviewCardWrapper touchable onPress={navigateToAddPortfolio}>
      <View style={styles.picture}>
        <EmptyDrawing width="100%" height="100%" />
      </View>
      <ZUITextView variant="Label2-Wide" upperCase style={styles.caption}>
        {portfolios_tab.add_new_portfolio_card.add_new_portfolio_caption}
      </ZUITextView>
      <ZUIButton uppercase containerStyle={styles.button} onPress={navigateToAddPortfolio}>
        {general.add_portfolio_cta}
      </ZUIButton>
    </OverviewCardWrapper>
  );
});

const useStyles = makeStyles(({ spacing }) => ({
  picture: { width: '100%', height: 239, marginTop: spacing.s10 },
  caption: { alignSelf: 'center', textAlign: 'center', marginVertical: spacing.s8 },
  button: { alignSelf: 'center' },
}));
