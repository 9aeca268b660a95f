/*
 * Runs the screen tests on an Android phone, in their own file.
 */
import { testScreens } from './screens.mts';

await testScreens('android');
