import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { ActRoutes } from '@/constants/routes';
import { OptionStatusEnum } from '@/constants/trade';
import { HoldingChangeText } from '@/forms-charts/graph/HoldingChangeText';
import {
  getCurrencySymbol,
  renderPriceValue,
  renderQuantity,
  roundOff,
} from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { format, OPTION_EXPIRY_DATE_FORMAT } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { getObligationText } from '@/trade/orders/options/obligation';
import { calculateBreakeven } from '@/trade/orders/options/payoff';
import { useUnderlyingPrice } from '@/trade/orders/options/useLivePrices';
import { fetchSecurityDetailsData } from '@/trade/security/store/thunks';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ContractOverviewSection } from './ContractOverviewSection';
import { ContractStatusCard } from './ContractStatusCard';
import { type DerivativeHolding, getUnderlyingId } from './position';
import { useLivePosition } from './useLivePosition';

interface OptionProps {
  option: DerivativeHolding;
}

/** Of a position that has ended, only the contract's terms are left to tell. */
export function ContractOverview({ option, isOpen }: OptionProps & { isOpen: boolean }) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const texts = useActTranslations().contract_details_screen;
  const { units, cost, currency, country, optionSecurityMeta: meta } = option;
  const write = (amount: number) => renderPriceValue(roundOff(amount, 2), currency, country);
  const premium = cost / (units * Number(meta.multiplier));
  const { breakevenPrice } = calculateBreakeven(
    meta.strikePrice,
    premium,
    meta.type,
    meta.strikePrice,
  );
  const isSold = units < 0;

  return (
    <View style={styles.card}>
      <ContractStatusCard status={meta.state}>
        {meta.state === OptionStatusEnum.READY_FOR_EXERCISE && (
          <ZUIButton
            variant="outlined"
            onPress={() => navigation.navigate(ActRoutes.EXERCISE_CONTRACT, { contract: option })}
          >
            {texts.exercise_cta}
          </ZUIButton>
        )}
      </ContractStatusCard>
      {isOpen && isSold && (
        <ZUITextView variant="Body2-Reg" color="B10">
          {getObligationText(texts, {
            ...meta,
            ticker: meta.underlyingTicker,
            shares: -units * Number(meta.multiplier),
            currency,
            country,
          })}
        </ZUITextView>
      )}
      {isOpen && (
        <ContractOverviewSection
          rows={[
            {
              label: isSold ? texts.sold_contracts_text : texts.contracts_text,
              value: renderQuantity(Math.abs(units)),
            },
            { label: texts.average_cost_text, value: write(premium), hideRow: isSold },
            {
              label: isSold ? texts.premium_received_text : texts.total_cost_text,
              value: write(Math.abs(cost)),
            },
            { label: texts.unrealised_pnl_text, ValueComponent: <Result option={option} /> },
          ]}
        />
      )}
      <ContractOverviewSection
        renderDivider={false}
        rows={[
          {
            label: texts.strike_price_text,
            value: renderPriceValue(meta.strikePrice, currency, country),
          },
          { label: texts.breakeven_text, value: write(breakevenPrice), hideRow: !isOpen },
          {
            label: interpolate(texts.underlying_price_text, { ticker: meta.underlyingTicker }),
            ValueComponent: <UnderlyingPrice option={option} />,
            hideRow: !isOpen || meta.state === OptionStatusEnum.EXERCISE_IN_PROGRESS,
          },
          {
            label: texts.expiry_text,
            value: format(meta.expirationDate, OPTION_EXPIRY_DATE_FORMAT),
          },
          { label: texts.multiplier_text, value: renderQuantity(meta.multiplier) },
        ]}
      />
    </View>
  );
}

function Result({ option }: OptionProps) {
  const styles = useStyles();
  const { overallHoldingChange, overallHoldingChangePercent } = useLivePosition(option);
  return (
    <HoldingChangeText
      change={overallHoldingChange}
      changePercent={overallHoldingChangePercent}
      currencySymbol={getCurrencySymbol(option.currency)}
      textVariant="Sub3-Semi"
      containerStyle={styles.result}
    />
  );
}

function UnderlyingPrice({ option }: OptionProps) {
  const styles = useStyles();
  const stockId = getUnderlyingId(option);
  useStoreLoad(fetchSecurityDetailsData(stockId), { key: stockId });
  const { currentPrice } = useUnderlyingPrice(stockId);
  return (
    <ZUITextView variant="Sub3-Semi" style={styles.figure}>
      {currentPrice ? `${getCurrencySymbol(option.currency)}${currentPrice}` : '-'}
    </ZUITextView>
  );
}

const useStyles = makeStyles(({ card, fonts, spacing }) => ({
  card: {
    ...card,
    gap: spacing.s4,
    padding: spacing.s4,
  },
  result: { paddingHorizontal: 0 },
  figure: fonts.figures,
}));
