/*
 * Draws a list's header, with its title and an optional link to the whole list, and then each
 * record through Item. As a section it puts the items straight on the page under a larger kind of
 * heading; otherwise they share one bordered card. Each item learns whether it is the last, which
 * lets a row such as IntroListItem leave out its dividing line.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { LinkView } from './LinkView';
import type { DrawnWidgetProps } from './widget.types';

interface ListWidgetProps extends DrawnWidgetProps {
  /** A part of the page, whose items bring their own surfaces. */
  isSectionWidget?: boolean;
}

/** Items under a title, in one card or straight on the page. */
export function ListWidget({ data: list, isSectionWidget = false, Item }: ListWidgetProps) {
  const styles = useStyles();
  const split = useSplit();
  const { view_all_cta } = useTranslations().brand_refresh.homepage_screen;
  // The default covers only content that is undefined, and then the list draws no items. With
  // three records the item at index 2 is told that it is the last.
  const { header, content = [] } = list;
  return (
    <View style={styles.list}>
      {header && (
        <View style={styles.header}>
          <ZUITextView
            role="heading"
            variant={isSectionWidget ? 'Price4-Reg' : 'Body-Bolder-Lg'}
            style={split.start}
          >
            {header.title}
          </ZUITextView>
          {header.navigation && (
            <LinkView to={header.navigation.url}>
              <ZUITextView variant="Label3-Wide" color="B07" upperCase>
                {view_all_cta}
              </ZUITextView>
            </LinkView>
          )}
        </View>
      )}
      <View style={!isSectionWidget && styles.card}>
        {content.map((item, index) => (
          <Item key={index} data={item} isLastItem={index === content.length - 1} />
        ))}
      </View>
    </View>
  );
}

/**
 * The header may wrap, so a long title or large text pushes the link to the next line. The card
 * has no vertical padding, so the space above and below comes from the items themselves.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  list: { marginTop: spacing.s6 },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.s4,
    marginHorizontal: spacing.s4,
    marginBottom: spacing.s3,
  },
  card: {
    marginHorizontal: spacing.s4,
    paddingHorizontal: spacing.s4,
    borderWidth: 1,
    borderColor: colors.materialOutlineVariant,
    borderRadius: radius.m,
    backgroundColor: colors.W02,
  },
}));
