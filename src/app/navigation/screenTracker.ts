import { ROUTE_TO_SCREEN_NAME, Routes } from '@/constants/routes';
import { camelToHyphen } from '@/utils/text';

/** Knows the screen that was opened last, and the one before it. */
class Tracker {
  private current: string = Routes.SPLASH;
  private previous = '';

  get currentScreen() {
    return this.current;
  }
  set currentScreen(name: string) {
    this.previous = this.current;
    this.current = name;
  }

  get previousScreen() {
    return this.previous;
  }

  /** The name that analytics and the backend know the screen by. */
  get mappedScreenName(): string {
    return ROUTE_TO_SCREEN_NAME[this.current] ?? camelToHyphen(this.current);
  }
}

export const ScreenTracker = new Tracker();
