const PHONES = /Android|webOS|iPhone|iPad|iPod|BlackBerry|IEMobile|Opera Mini/i

/** Whether the browser runs on a phone or a tablet. False in the app itself, which has no user agent. */
export const isPhoneBrowser = PHONES.test(globalThis.navigator?.userAgent ?? '')
