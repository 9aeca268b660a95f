/*
 * Offers the preview's backgrounds as toggle buttons and writes the pressed one into the shared
 * `chosenBackground`.
 */
import { useMemory } from '@/devtools/catalogue/memory';
import { chosenBackground, parameters } from '@/devtools/catalogue/preview';
import { ToggleButton } from '@/ui/controls/ToggleButton';

/**
 * The whole background object is the value, so what gets stored brings its colour and theme along.
 */
const options = parameters.backgrounds.map((background) => ({
  label: background.name,
  value: background,
}));

export const BackgroundsPanel = () => (
  <ToggleButton
    aria-label="Background"
    value={useMemory(chosenBackground)}
    options={options}
    onChange={chosenBackground.set}
    containerStyle={{ alignSelf: 'flex-start' }}
  />
);
