import { View } from 'react-native';

import { getPortfolioLabel } from '@/app/init/store/selectors';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as trash from '@/forms-charts/icons/phosphor/trash';
import { useDeletePortfolio } from '@/home/portfolios/deletion/useDeletePortfolio';
import { canLockIn, LockInButton } from '@/home/portfolios/LockInButton';
import { PortfolioIcon } from '@/home/portfolios/PortfolioIcon';
import { formatCurrencyWithNegative, getCurrencySymbol } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { DATE_FORMAT, format } from '@/localisation/dates';
import { useAppSelector } from '@/store/hooks';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import type { Portfolio } from '@/store/portfolio/records';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUIMovement } from '@/ui/surfaces/ZUIMovement';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const Trash = createIcon(trash.regular, phosphor);

interface PortfolioRowProps {
  portfolio: Portfolio;
  onPress?: (portfolio: Portfolio) => void;
  onAddFunds: (portfolio: Portfolio) => void;
}

/** A portfolio among others of its kind. */
export function PortfolioRow({ portfolio, onPress, onAddFunds }: PortfolioRowProps) {
  const styles = useStyles();
  const { id, name, status, lastUpdateMessage } = portfolio;
  const label = useAppSelector((state) => getPortfolioLabel(state, id));
  const lockInOffer = portfolio.guaranteedPortfolioDetails?.lockInCtaInfo;
  const isInactive = status === PortfolioStatusEnum.INACTIVE;
  return (
    <View>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        style={styles.row}
        onPress={onPress && (() => onPress(portfolio))}
      >
        <PortfolioIcon id={id} size={40} />
        <View style={styles.texts}>
          <ZUITextView variant="Sub3-Semi">{name}</ZUITextView>
          <ZUITextView variant="Caption1-Reg" color="B03">
            {isInactive ? (lockInOffer?.description ?? lastUpdateMessage) : label}
          </ZUITextView>
        </View>
        {!isInactive && <Figures portfolio={portfolio} />}
      </AnimatedRipple>
      {isInactive && <InactiveActions portfolio={portfolio} onAddFunds={onAddFunds} />}
    </View>
  );
}

function Figures({ portfolio }: { portfolio: Portfolio }) {
  const styles = useStyles();
  const texts = useTranslations().cross_sell_section;
  const { currency, nav, pnlInception, status, dormantSince } = portfolio;
  const sign = getCurrencySymbol(currency);
  if (status === PortfolioStatusEnum.DORMANT)
    return (
      <ZUITextView variant="Caption1-Reg" color="B03" style={styles.since}>
        {`${texts.dormant_status_text} ${format(dormantSince, DATE_FORMAT)}`}
      </ZUITextView>
    );
  return (
    <View style={styles.figures}>
      <ZUITextView variant="Sub3-Semi" style={styles.figure}>
        {formatCurrencyWithNegative(sign, nav)}
      </ZUITextView>
      <ZUIMovement
        size="small"
        value={pnlInception}
        displayValue={formatCurrencyWithNegative(sign, Math.abs(pnlInception))}
      />
    </View>
  );
}

function InactiveActions({ portfolio, onAddFunds }: Omit<PortfolioRowProps, 'onPress'>) {
  const styles = useStyles();
  const { home_screeen, general } = useTranslations();
  const { openConfirmModal, popups } = useDeletePortfolio(portfolio);
  return (
    <View style={styles.actions}>
      <View style={styles.buttons}>
        {canLockIn(portfolio) && <LockInButton size="small" portfolio={portfolio} />}
        <ZUIButton
          size="small"
          variant={canLockIn(portfolio) ? 'outlined' : undefined}
          onPress={() => onAddFunds(portfolio)}
        >
          {home_screeen.add_funds_cta}
        </ZUIButton>
      </View>
      {!canLockIn(portfolio) && (
        <ZUIIconButton
          icon={Trash}
          size={20}
          iconColor="B03"
          aria-label={`${general.delete_cta}: ${portfolio.name}`}
          onPress={openConfirmModal}
        />
      )}
      {popups}
    </View>
  );
}

const useStyles = makeStyles(({ fonts, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 68,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
  },
  texts: { flex: 1 },
  figures: { alignItems: 'flex-end' },
  figure: fonts.figures,
  since: { width: 112, textAlign: 'right' },
  buttons: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s2 },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 68,
    paddingRight: spacing.s4,
    paddingBottom: spacing.s3,
  },
}));
