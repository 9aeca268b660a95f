/*
 * Draws a page of tabs, a row of colour chips and a grid of tiles. The chosen tab picks a list
 * from `resources`, and the kind of each item then decides how its tile is drawn. A pressed chip
 * sets the colour behind the grid, so that a picture or icon can be seen on different grounds. Tab
 * and ground are separate state, so a change of tab keeps the ground.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { Header } from '@/ui/bars/Header';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { getColor } from '@/ui/theme/appTheme';
import { legacyColors } from '@/ui/theme/legacyColors';
import { PageWrapper } from '@/ui/wrappers/trade/PageWrapper';

import { ITEM_KINDS, type ItemKind, type ResourceItem, resources } from './resources';

/**
 * Has to be a six-digit hex colour, because the active tab appends `44` to it as alpha: 0x44 is 68
 * of 255, about 27% opaque.
 */
const PRIMARY = getColor('B.1');

/**
 * A kind needs an entry here as well as a list in `resources` to be reachable on the page.
 */
const tabs = [
  { kind: ITEM_KINDS.PNG, title: 'Pictures' },
  { kind: ITEM_KINDS.SVG, title: 'Icons' },
  { kind: ITEM_KINDS.COLOR, title: 'Colours' },
];
/**
 * Two names may share one code, and the code is the React key of its chip, so the Set keeps one of
 * each: #FFF, #000, #FFF gives two chips.
 */
const colors = [
  ...new Set(
    (resources[ITEM_KINDS.COLOR] ?? []).flatMap((item) => ('code' in item ? item.code : [])),
  ),
];

/** The app's pictures, icons and colours as tiles, on any colour of the theme. */
export function ResourceView() {
  const [kind, setKind] = useState<ItemKind>(ITEM_KINDS.SVG);
  // Undefined until a chip is pressed; till then the grid has no background of its own.
  const [ground, setGround] = useState<string>();
  return (
    <PageWrapper product={null}>
      <Header title="Resources" />
      <View role="tablist" {...arrowKeys('tab')} style={styles.tabs}>
        {tabs.map((tab, index) => (
          <View key={tab.kind} style={styles.tab}>
            {index > 0 && <View style={styles.divider} />}
            <AnimatedRipple
              role="tab"
              aria-label={undefined}
              aria-selected={tab.kind === kind}
              style={[styles.tabButton, tab.kind === kind && styles.activeTab]}
              onPress={() => setKind(tab.kind)}
            >
              <ZUITextView variant="Sub3-Semi">{tab.title}</ZUITextView>
            </AnimatedRipple>
          </View>
        ))}
      </View>
      <View>
        <ScrollView horizontal>
          {colors.map((color) => renderItem(color, () => setGround(color)))}
        </ScrollView>
      </View>
      <ScrollView style={{ backgroundColor: ground }} contentContainerStyle={styles.grid}>
        {resources[kind]?.map((item) => renderListItem(item))}
      </ScrollView>
    </PageWrapper>
  );
}

/**
 * Called as a plain function and not as a component, so the key sits on the element it returns.
 */
const renderItem = (color: string, onPress: () => void) => (
  <AnimatedRipple
    key={color}
    role="button"
    aria-label={`Background ${color}`}
    style={[styles.chip, { borderColor: color, backgroundColor: legacyColors.BG_PRIMARY }]}
    onPress={onPress}
  >
    <ZUITextView variant="Caption1-Reg" style={styles.chipText}>
      {color}
    </ZUITextView>
  </AnimatedRipple>
);

/**
 * The name is the key, so it has to be unique within its kind. Cells of 25% make four to a row.
 */
const renderListItem = (item: ResourceItem) => (
  <View key={item.name} style={styles.cell}>
    <View style={styles.frame}>{renderItemView(item)}</View>
    <ZUITextView variant="Caption1-Reg" numberOfLines={2} style={styles.name}>
      {item.name}
    </ZUITextView>
  </View>
);

function renderItemView(item: ResourceItem) {
  switch (item.kind) {
    case ITEM_KINDS.PNG:
      return <Image source={item.icon} resizeMode="contain" style={styles.picture} />;
    case ITEM_KINDS.SVG:
      return <item.icon color={legacyColors.WHITE} style={styles.icon} />;
    case ITEM_KINDS.COLOR:
      // Absolute filling ignores the frame's padding, so the colour reaches up to the border.
      return <View style={[StyleSheet.absoluteFill, { backgroundColor: item.code }]} />;
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    height: 50,
    backgroundColor: legacyColors.WHITE,
    boxShadow: '0 1px 3px #0B1F3D33',
    elevation: 2,
  },
  tab: { flex: 1, flexDirection: 'row' },
  tabButton: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  activeTab: { backgroundColor: `${PRIMARY}44` },
  divider: { width: StyleSheet.hairlineWidth, marginVertical: 16, backgroundColor: PRIMARY },
  chip: {
    margin: 10,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 3,
  },
  chipText: { color: legacyColors.WHITE },
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: 6 },
  cell: { width: '25%', padding: 6 },
  frame: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 4,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: PRIMARY,
    borderRadius: 2,
    backgroundColor: '#00000040',
  },
  picture: { width: '100%', height: '100%' },
  icon: { maxWidth: '100%', maxHeight: '100%' },
  name: { minHeight: 32, textAlign: 'center', color: PRIMARY },
});
