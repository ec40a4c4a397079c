// A link to another program, such as a mail program, makes the browser fire `beforeunload`, as if the page were
// closing. It doesn't, so `warnBeforeClose` must not ask the person then. The event comes a moment after the link was
// opened.

const MAX_DELAY_MS = 1000

let openedAt = 0

/** To be called right before a link opens another program. */
export const markProgramOpened = () => {
  openedAt = Date.now()
}

export const wasProgramJustOpened = () => Date.now() - openedAt < MAX_DELAY_MS
