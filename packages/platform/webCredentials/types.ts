export interface WebCredential {
  username: string
  password: string
}

/** The logins that the system keeps for a website and shares with the apps that belong to it. Only iOS has them. */
export interface WebCredentials {
  /** The one that the person picks; nothing when there is none, or none was picked. */
  request: (domain: string) => Promise<WebCredential | null>
  save: (domain: string, credential: WebCredential) => Promise<void>
}
