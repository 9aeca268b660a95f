// What graph-speed.mjs opens: a page with a graph over as many values as the address says.
import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

import { LineGraph } from '@/forms-charts/graph/LineGraph';
import { TextView } from '@/ui/text/TextView';

const count = Number(new URLSearchParams(window.location.search).get('values'));
const wave = (speed: number) =>
  Array.from({ length: count }, (_, x) => ({ x, y: 100 + x / 50 + 20 * Math.sin(x * speed) }));
const periods = [wave(0.013), wave(0.031)];
const dataConfig = { date: 'x', value: 'y' } as const;

function Page() {
  const [period, setPeriod] = useState<number>();
  const [selected, setSelected] = useState('');
  return (
    <ScrollView>
      <Pressable
        role="button"
        aria-label="Next period"
        onPress={() => setPeriod((now = 1) => 1 - now)}
      >
        <TextView testID="selected">{selected || 'Nothing'}</TextView>
      </Pressable>
      {period !== undefined && (
        <LineGraph
          animated
          testID="graph"
          points={periods[period] ?? []}
          dataConfig={dataConfig}
          graphKey={period}
          gradientColors={['#DDE6FB', '#FFFFFF']}
          onPointSelected={(point) => setSelected(point ? String(point.x) : '')}
        />
      )}
      <View style={{ height: 2000 }} />
    </ScrollView>
  );
}

registerRootComponent(Page);
