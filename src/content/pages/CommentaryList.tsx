import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';

import { getMarketCommentary } from '@/content/store/selectors';
import { setMarketCommentary } from '@/content/store/slice';
import { fetchMarketCommentary } from '@/content/store/thunks';
import { MirelComponent } from '@/content/widgets/MirelComponent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { TryAgainPopup } from './TryAgainPopup';

/** What we think of the markets, as the server has put it together. For a page that scrolls. */
export function ResearchContainer() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { content } = useAppSelector(getMarketCommentary);
  const fetchCommentary = () => dispatch(fetchMarketCommentary());
  useEffect(() => void dispatch(fetchMarketCommentary()), [dispatch]);
  return (
    <>
      {content?.map((widget, index) => (
        <MirelComponent key={index} data={widget} />
      ))}
      <TryAgainPopup
        actionType={setMarketCommentary.type}
        onPrimaryAction={fetchCommentary}
        onSecondaryAction={navigation.goBack}
      />
    </>
  );
}

export function CommentaryList() {
  return (
    <ScrollView bounces={false} contentContainerStyle={{ paddingBottom: 50 }}>
      <ResearchContainer />
    </ScrollView>
  );
}

/** The brokerage's customers read the same. */
export { CommentaryList as ActResearchContainer };
