/** The application's key and secret, which sign every request to the servers. */
class KeyManager {
  private key?: string;
  private secret?: string;

  initKey(key: string, secret: string): void {
    this.key = key;
    this.secret = secret;
  }

  getAppKey(): string | undefined {
    return this.key;
  }

  getAppSecret(): string | undefined {
    return this.secret;
  }
}

export const keyManager = new KeyManager();
