import { EXPERIMENT_KEYS, EXPERIMENT_POSSIBLE_VALUES } from '@/constants/flags';

const { KYC_LATER_ENHANCED } = EXPERIMENT_KEYS;

type Values = Readonly<Record<string, string>>;

/**
 * Values that the company changes without a release. A deployment brings the service; without it there are the
 * app's own defaults, and `remote`: the experiments that are running, or what a test puts there.
 */
class RemoteConfig {
  remote: Values = { [KYC_LATER_ENHANCED]: EXPERIMENT_POSSIBLE_VALUES[KYC_LATER_ENHANCED].ACTIVE };
  private defaults: Values = {};
  private active: Values = {};

  setDefaults(defaults: Values) {
    this.defaults = defaults;
  }

  /** Answers whether there was anything new. */
  fetchAndActivate(): Promise<boolean> {
    const isNew = this.active !== this.remote;
    this.active = this.remote;
    return Promise.resolve(isNew);
  }

  getAll(): Values {
    return { ...this.defaults, ...this.active };
  }
}

export const remoteConfig = new RemoteConfig();
