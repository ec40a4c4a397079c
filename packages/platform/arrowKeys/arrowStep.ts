/** The events that React Native for Web passes to `onKeyDown`. The types of React Native don't know them. */
export interface KeyDownEvent {
  key: string
  altKey: boolean
  metaKey: boolean
  currentTarget: HTMLElement
  preventDefault: () => void
}

type Steps = Partial<Record<string, number>>

const HORIZONTAL_STEPS: Steps = { ArrowRight: 1, ArrowLeft: -1 }
const ALL_STEPS: Steps = { ...HORIZONTAL_STEPS, ArrowDown: 1, ArrowUp: -1 }

/** With Alt, or Command on a Mac, the arrow keys belong to the browser: they go back or forward a page. */
const isForBrowser = ({ altKey, metaKey }: KeyDownEvent) => altKey || metaKey

/** Returns 1 for the arrows right and down, -1 for left and up, and undefined for all other keys. */
export const getArrowStep = (event: KeyDownEvent) => (isForBrowser(event) ? undefined : ALL_STEPS[event.key])

/** Returns 1 for the arrow right, -1 for left, and undefined for all other keys. */
export const getHorizontalStep = (event: KeyDownEvent) =>
  isForBrowser(event) ? undefined : HORIZONTAL_STEPS[event.key]
