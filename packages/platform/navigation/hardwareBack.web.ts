import { countStepsBack, goBack, onStepsBackChange } from './goBack'

// The browser's back button moves through the browser's history. So the history gets an entry for each step that the app could
// go back. A press then leads to the entry before, and the app goes back one step. All entries show the same page.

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

  const goBackInApp = () => {
    isGoingBack = true
    const hasGoneBack = goBack()
    isGoingBack = false
    if (!hasGoneBack) {
      // Leaves the page. Entries may be left over from screens that were closed in other ways, and are skipped.
      history.go(-entryNumber - 1)
    } else if (countStepsBack() > entryNumber) {
      // The press has closed nothing, as with a form that must be answered. The next press needs the same entry again.
      history.forward()
    }
  }

  const onPopState = () => {
    const previousNumber = entryNumber
    entryNumber = readEntryNumber()
    if (entryNumber > previousNumber) addMissingEntries()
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
