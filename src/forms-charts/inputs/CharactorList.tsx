import { Pressable, View } from 'react-native';

import { SelectCountryDropdownTestIds as testIds } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface CharactorListProps {
  alphabetList: readonly string[];
  /** The letter that the list is narrowed to. */
  selected?: string;
  onFilter: (letter: string) => void;
}

/** The letters along the right edge of a long list. The kit's touch areas would cover their neighbours. */
export function CharactorList({ alphabetList, selected, onFilter }: CharactorListProps) {
  const styles = useStyles();
  return (
    <View style={styles.column}>
      {alphabetList.map((letter) => (
        <Pressable
          key={letter}
          role="button"
          aria-label={letter}
          testID={testIds.COUNTRY_FILTER}
          style={[styles.letter, letter === selected && styles.selected]}
          onPress={() => onFilter(letter)}
        >
          <ZUITextView variant="Caption1-Semi" color={letter === selected ? 'W01' : 'B07'}>
            {letter}
          </ZUITextView>
        </Pressable>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  column: { width: 30 },
  letter: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
  selected: { backgroundColor: colors.B07 },
}));
