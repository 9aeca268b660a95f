import 'react-native';

declare module 'react-native' {
  /** Read by the list on every platform, but missing from its types. */
  interface FlatListProps<ItemT> {
    /** Cells are drawn again only when their item or `renderItem` is another. */
    strictMode?: boolean;
  }
}
