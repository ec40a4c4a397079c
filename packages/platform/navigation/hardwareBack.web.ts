import { countStepsBack, goBack, onStepsBackChange } from './goBack'

// The browser's back button moves through the browser's history. So the history gets an entry for each step that the app could
// go back. A press then leads to the entry before, and the app goes back one step. All entries show the same page.
//
// The browser reports each move between these entries by "popstate", whether a person has pressed a button or the app has called
// `history.forward`. It doesn't report `history.pushState`, which adds an entry and moves there.

/** The entry with which the page was opened has the number 0. The added ones are numbered from 1. */
const readEntryNumber = (): number => history.state?.stepsBack ?? 0

/** Connects the back button of Android, or that of a browser, with the shell. Returns a function that disconnects it. */
export const handleHardwareBack = () => {
  // Some browsers also go back when a finger swipes sideways over content that doesn't scroll any further.
  document.documentElement.style.overscrollBehaviorX = 'none'

  let entryNumber = readEntryNumber()
  let isGoingBack = false

  const addMissingEntries = () => {
    // Browsers skip entries that a page adds while it handles the back button.
    if (isGoingBack) return
    const steps = countStepsBack()
    while (entryNumber < steps) history.pushState({ stepsBack: ++entryNumber }, '')
  }

  /** Goes to what the browser showed before the app. */
  const leavePage = () => {
    // The app's own entries are skipped. Some may be left over from screens that were closed in other ways.
    const appEntries = entryNumber + 1
    history.go(-appEntries)
  }

  const goBackInApp = () => {
    isGoingBack = true
    const hasGoneBack = goBack()
    isGoingBack = false
    if (!hasGoneBack) return leavePage()

    // A press may close nothing, as with a form that must be answered. Then the history returns to the entry that the press has
    // left, so that the next press is reported, too.
    const hasClosedNothing = countStepsBack() > entryNumber
    if (hasClosedNothing) history.forward()
  }

  const onPopState = () => {
    const previousNumber = entryNumber
    entryNumber = readEntryNumber()
    const isForward = entryNumber > previousNumber
    // A step forward reopens nothing in the app. It only makes room for the entries that are still missing.
    if (isForward) addMissingEntries()
    else goBackInApp()
  }

  addMissingEntries()
  const unsubscribe = onStepsBackChange(addMissingEntries)
  addEventListener('popstate', onPopState)
  return () => {
    unsubscribe()
    removeEventListener('popstate', onPopState)
  }
}
