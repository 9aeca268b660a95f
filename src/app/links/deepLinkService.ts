/** Follows links from outside, once the start is far enough. */
class Service {
  private canPublicDeepLinkBeOpened = false;

  setCanPublicDeepLinkBeOpened(value: boolean) {
    this.canPublicDeepLinkBeOpened = value;
  }
}

export const DeepLinkService = new Service();
