/** Browsers tell a page that it closes a moment after it has opened a mail, although it stays open. */
const MOMENT_MS = 1000

let openedAt = 0

export const opensProgram = () => {
  openedAt = Date.now()
}
export const hasJustOpenedProgram = () => Date.now() - openedAt < MOMENT_MS
