import { useActTranslations } from '@/localisation/context';
import { useAccountLoad } from '@/shared/account/useAccountLoad';
import { BRAccountStatementsContainer } from '@/shared/documents/BRAccountStatementsContainer';
import { useAppSelector } from '@/store/hooks';
import { fetchMonthlyStatements } from '@/store/trade-account/accountDataThunks';
import { selectMonthlyStatements } from '@/store/trade-account/selectors';
import { WhenLoaded } from '@/ui/feedback/WhenLoaded';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

export function ActMonthlyStatements() {
  const { caption } = useActTranslations().monthly_statements_screen;
  const statements = useAppSelector(selectMonthlyStatements);
  const load = useAccountLoad(fetchMonthlyStatements());
  return (
    <AnimatedBarWrapper showBackButton product={null} title={caption}>
      <WhenLoaded load={load} hasData={statements.length > 0}>
        <BRAccountStatementsContainer accountStatements={statements} />
      </WhenLoaded>
    </AnimatedBarWrapper>
  );
}
