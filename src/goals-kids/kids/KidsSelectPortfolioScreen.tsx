import { ScrollView } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { Header } from '@/ui/bars/Header';
import { makeStyles } from '@/ui/theme/useTheme';
import { SafeAreaViewFixed } from '@/ui/wrappers/SafeAreaViewFixed';
import { KidsSelectPortfolio } from '@/wealth/catalogue/kids/KidsSelectPortfolio';

const testIds = { CONTAINER: 'KIDS_SELECT_SCREEN_CONTAINER' };

export function KidsSelectPortfolioScreen() {
  const styles = useStyles();
  const { goBack } = useAppNavigation();
  const params = useParams(Routes.KIDS_SELECT_PORTFOLIO);
  const { select_portfolio_cta } = useTranslations().ovra_kids.select_portfolio;
  return (
    // The header keeps clear of the upper edge.
    <SafeAreaViewFixed
      testID={testIds.CONTAINER}
      edges={['bottom', 'left', 'right']}
      style={styles.page}
    >
      <ProductContextWrapper product={ProductEnum.WEALTH}>
        <Header theme="dark" title={select_portfolio_cta.toUpperCase()} goBack={goBack} />
        <ScrollView style={styles.content} contentContainerStyle={styles.end}>
          <KidsSelectPortfolio {...params} />
        </ScrollView>
      </ProductContextWrapper>
    </SafeAreaViewFixed>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.header },
  content: { flex: 1, backgroundColor: colors.G01 },
  end: { paddingBottom: spacing.s8 },
}));
