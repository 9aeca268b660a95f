type Values = Readonly<Record<string, string>>;

/**
 * Values that the company changes without a release. A deployment brings the service; without it there are the
 * app's own defaults, and what the tests put into `remote`.
 */
class RemoteConfig {
  remote: Values = {};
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
