import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTicksData } from '@/app/request/useTicksData';
import { getStockId } from '@/constants/security';
import { LineGraph } from '@/forms-charts/graph/LineGraph';
import { logout } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { lightColors as colors } from '@/ui/theme/tokens';

import { selectGraphData } from './store/selectors';
import { fetchChart } from './store/thunks';

type Route = RouteProp<{ ActStockDetails: { country: string; ticker: string } }>;

export function SecurityScreen() {
  const { country, ticker } = useRoute<Route>().params;
  const stockId = getStockId(ticker, country);
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const price = useAppSelector((state) => state.priceReducer.priceData[stockId]?.cp);
  const history = useAppSelector((state) => selectGraphData(state, stockId));
  const [refusal, setRefusal] = useState('');
  const [selected, setSelected] = useState<number | null>(null);
  const chart = history?.[0]?.ticks.map((tick) => tick.price);
  const shown = selected === null ? price : chart?.[selected];

  useTicksData();
  useEffect(() => {
    dispatch(
      fetchChart(ticker, country, (message) =>
        setRefusal(message ?? 'The chart is not available.'),
      ),
    );
  }, [dispatch, ticker, country]);

  return (
    <View style={[styles.page, { paddingTop: top + 24 }]}>
      <TextView variant="Body-Bolder-Lg" role="heading">
        {ticker}
      </TextView>
      <TextView variant="Price1-Reg" testID="price">
        {shown === undefined ? '–' : `US$${shown.toFixed(2)}`}
      </TextView>
      {refusal !== '' && (
        <TextView role="alert" color="R02">
          {refusal}
        </TextView>
      )}
      {chart && (
        <LineGraph
          // The line ends at the live price.
          values={price === undefined ? chart : [...chart.slice(0, -1), price]}
          width={width - 32}
          height={220}
          onSelect={setSelected}
        />
      )}
      <ZelButton variant="secondary" onPress={() => dispatch(logout())}>
        Log out
      </ZelButton>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, paddingHorizontal: 16, backgroundColor: colors.G01 },
});
