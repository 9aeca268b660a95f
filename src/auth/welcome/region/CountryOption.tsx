import type { Country } from '@/constants/countries';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import type { IconSource } from '@/ui/surfaces/ZUIIcon';
import { addPrefixToID } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

interface CountryOptionProps {
  name: string;
  icon?: IconSource;
  isSelected: boolean;
  value: Country;
  onPress: (value: Country) => void;
}

export function CountryOption({ name, icon, isSelected, value, onPress }: CountryOptionProps) {
  const { colors } = useTheme();
  return (
    <ZUITextButton
      role="radio"
      aria-checked={isSelected}
      testID={addPrefixToID(value)}
      icon={icon}
      textVariant="Body2-Reg"
      labelStyle={
        isSelected ? { color: colors.B07, textDecorationLine: 'underline' } : { color: colors.B02 }
      }
      containerStyle={{
        width: '50%',
        minHeight: 44,
        justifyContent: 'flex-start',
      }}
      onPress={() => onPress(value)}
    >
      {name}
    </ZUITextButton>
  );
}
