const PHONES = /Android|webOS|iPhone|iPad|iPod|BlackBerry|IEMobile|Opera Mini/i

/** Whether the insurance pages are open on a phone or a tablet. It is read once, when they are loaded. */
export const isPhoneBrowser = PHONES.test(globalThis.navigator?.userAgent ?? '')
