// What price-load.mjs opens: every security that the stream names, in one list, over the app's own store.
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';

import { useTicksData } from '@/app/request/useTicksData';
import { useShallowEqualSelector } from '@/store/hooks';
import { makeStore } from '@/store/makeStore';
import { type StockChange, StockLiveData } from '@/store/prices/StockLiveData';
import { TextView } from '@/ui/text/TextView';

const store = makeStore();
const Stack = createNativeStackNavigator();

const drawRow = ({ currentPrice, changeSign, changePercent }: StockChange) => (
  <TextView testID="price">{`${currentPrice} ${changeSign ?? ''}${changePercent ?? ''}%`}</TextView>
);

function Prices() {
  useTicksData();
  const stockIds = useShallowEqualSelector((state) => Object.keys(state.priceReducer.priceData));
  return (
    <ScrollView>
      {stockIds.map((stockId) => (
        <StockLiveData
          key={stockId}
          ticker={stockId.replace(':US', '')}
          country="US"
          currency="USD"
          initialPrice={undefined}
          lastClosingPrice={undefined}
          render={drawRow}
        />
      ))}
    </ScrollView>
  );
}

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Prices" component={Prices} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
));
