export interface WebCredential {
  username: string
  password: string
}

/** Logins that the system has stored for a website and shares with that website's apps. Only iOS has them. */
export interface WebCredentials {
  /**
   * Lets the user choose a login of the websites that `associatedDomains` in app/app.json names. If there is none or the user
   * chose none, it resolves to null or rejects.
   */
  request: () => Promise<WebCredential | null>
  save: (domain: string, credential: WebCredential) => Promise<void>
}
