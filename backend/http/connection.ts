/** What a dropped connection looks like to whoever sent the request. */
export class ConnectionLost extends TypeError {
  constructor() {
    super('fetch failed');
  }
}
