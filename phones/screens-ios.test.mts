/*
 * Runs the screen tests on an iOS phone, in their own file.
 */
import { testScreens } from './screens.mts';

await testScreens('ios');
