import { ScrollView, type ScrollViewProps } from 'react-native';

/** Who is so near the end of an article has read it. */
const END = 200;

interface ArticleScrollViewProps extends ScrollViewProps {
  /** Called again and again while the end is in sight. */
  onBottomReached?: () => void;
}

export function ArticleScrollView({ onBottomReached, ...rest }: ArticleScrollViewProps) {
  return (
    <ScrollView
      tabIndex={0}
      bounces={false}
      scrollEventThrottle={400}
      onScroll={
        onBottomReached &&
        (({ nativeEvent: { layoutMeasurement, contentOffset, contentSize } }) => {
          if (layoutMeasurement.height + contentOffset.y >= contentSize.height - END)
            onBottomReached();
        })
      }
      {...rest}
    />
  );
}
