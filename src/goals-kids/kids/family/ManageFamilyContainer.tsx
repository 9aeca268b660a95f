import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { AddChildMode } from '@/goals-kids/kids/add/AddChildMode';
import { selectKidsData, selectNextKid } from '@/goals-kids/store/kidsSelectors';
import { type KidRecord, setSelectedKid } from '@/goals-kids/store/kidsSlice';
import { fetchAllKidsData } from '@/goals-kids/store/kidsThunks';
import { useTranslations } from '@/localisation/context';
import { convertBackendDateToInput } from '@/localisation/dates';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { ChildCard } from './ChildCard';
import { bg_empty_kids_footer as EmptyFooter } from './drawings';
import { ManageFamilyContainerTestIds as testIds } from './testIds';

/** The customer's children: one can be chosen for a portfolio, and all of them changed. */
export function ManageFamilyContainer() {
  const styles = useStyles();
  const { onSelect } = useParams(Routes.MANAGE_FAMILY_SCREEN);
  const dispatch = useAppDispatch();
  const { navigate, push, goBack } = useAppNavigation();
  const { isEnabled } = useFeatureToggle();
  const texts = useTranslations().kids_portfolio.manage_family_screen;
  const kids = useAppSelector(selectKidsData);
  const nextKid = useAppSelector(selectNextKid);
  const [chosenId, setChosenId] = useState<string>();
  const { isLoading, hasFailed, retry } = useStoreLoad(fetchAllKidsData());
  const chosen = kids.find(({ id }) => id === chosenId) ?? nextKid;
  const isEmpty = kids.length === 0;

  const select = (kid: KidRecord) => {
    if (onSelect) {
      onSelect.run(kid);
      return goBack();
    }
    dispatch(setSelectedKid(kid));
    // Where a new portfolio can't be made for a child, one that is there can be given to it.
    navigate(isEnabled('transferPlan') ? Routes.PORTFOLIO_CARDS : Routes.KIDS_SELECT_PORTFOLIO);
  };

  const renderChildCards = (kid: KidRecord) => (
    <ChildCard
      key={kid.id}
      variant="selectable"
      childName={kid.name}
      childDob={convertBackendDateToInput(kid.dateOfBirth)}
      childId={kid.id}
      imageSrc={kid.displayImageUrl}
      isSelected={kid.id === chosen?.id}
      onCardPress={() => setChosenId(kid.id)}
      onEditPress={() =>
        push(Routes.ADD_CHILD_SCREEN, { mode: AddChildMode.EDIT_CHILD, prefillChildData: kid })
      }
    />
  );
  const renderFooter = () => (
    <ZUITextButton
      upperCase
      testID={testIds.ADD_CHILD_CTA}
      containerStyle={styles.add}
      onPress={() => push(Routes.ADD_CHILD_SCREEN, { mode: AddChildMode.MANAGE_FAMILY })}
    >
      {isEmpty ? texts.add_child_cta : texts.add_another_child_cta}
    </ZUITextButton>
  );
  const renderList = () => {
    if (isEmpty && hasFailed) return <LoadFailed onRetry={retry} />;
    if (isEmpty && isLoading) return <Loader />;
    return (
      <>
        <View style={styles.list}>
          <RadioGroup aria-label={texts.screen_header_caption} style={styles.cards}>
            {kids.map(renderChildCards)}
          </RadioGroup>
          {renderFooter()}
          {chosen && (
            <ZUIButton
              uppercase
              testID={testIds.SELECT_CTA}
              containerStyle={styles.select}
              onPress={() => select(chosen)}
            >
              {texts.select_cta}
            </ZUIButton>
          )}
        </View>
        {isEmpty && (
          <View style={styles.empty}>
            <ZUITextView variant="Title-Regular-Lg" style={styles.centred}>
              {texts.empty_desc_text}
            </ZUITextView>
            <View style={styles.land}>
              <EmptyFooter />
            </View>
          </View>
        )}
      </>
    );
  };
  return (
    <AnimatedBarWrapper
      showBackButton
      product={ProductEnum.WEALTH}
      title={texts.screen_header_caption}
      testID={testIds.CONTAINER}
    >
      {renderList()}
    </AnimatedBarWrapper>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { flexGrow: 1, alignSelf: 'center', gap: spacing.s4, width: '95%', padding: spacing.s2 },
  cards: { gap: spacing.s4 },
  add: { alignSelf: 'center' },
  select: { marginTop: 'auto', marginBottom: spacing.s4 },
  empty: { marginTop: 'auto', gap: spacing.s6 },
  centred: { textAlign: 'center', paddingHorizontal: spacing.s6 },
  land: { width: '100%', aspectRatio: 4 },
}));
