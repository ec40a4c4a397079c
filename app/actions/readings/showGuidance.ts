// The only place that opens and closes the modals with guidance about readings. At most one of them is open at a time: the first that
// `guidanceToRead` names.

import { captureException } from '@zelto/platform/crashReporter'
import { onShellEvent, openModalIds, topModalKey, withdrawModal } from '@zelto/platform/navigation'
import { MODAL_DISMISS_DURATION } from '@zelto/theme/animation'
import { isDeepEqual } from '@zelto/utils/values'
import { navigateToBiomarkerResponseModal } from '../../navigation/biomarkerModals'
import { isWindowOpen, whenNoWindowIsOpen } from '../../navigation/openWindows'
import { dismissInAppWebBrowserOverlay } from '../../navigation/overlays'
import { IN_APP_WEB_BROWSER_ID } from '../../navigation/screenIds'
import { isSameReading, type KnownValue } from '../../readings/KnownValue'
import {
  changeUnread,
  getUnread,
  isUnreadLoaded,
  loadUnread,
  type Person,
} from '../../storage/unreadGuidance'
import { zeltoMeterSyncComplete } from '../../store/creators/zeltoMeter'
import { currentStore } from '../../store/currentStore'
import { selectPersonId } from '../../store/slices/user'
import {
  compareRanks,
  GUIDANCE_TIMEOUT_MS,
  guidanceToRead,
  isAboutHigh,
  isUrgent,
  latestGuidance,
  mayInterrupt,
  type UnreadWindow,
} from './guidanceToRead'
import {
  addSyncResult,
  addValues,
  afterOpening,
  afterReading,
  type Change,
  dropOld,
  removeSyncResult,
  stopWaiting,
} from './unreadChanges'

interface OpenWindow {
  person: Person
  window: UnreadWindow
  /** The shell's key of the modal: several may have the same id. Undefined if the modal couldn't open, and only the next one replaces it. */
  key?: string
  /** Whether the person has read all guidance in the modal of the meter, and only looks at the values. */
  showsOnlyValues: boolean
}

let openWindow: OpenWindow | undefined

const currentPerson = () => selectPersonId(currentStore().getState())

const windowsToRead = (person: Person, previous?: OpenWindow) => {
  const unread = getUnread(person)
  try {
    return guidanceToRead(unread, {
      now: Date.now(),
      isHighOpen: !!previous && isAboutHigh(previous.window),
    })
  } catch (error) {
    captureException(error)
    return latestGuidance(unread)
  }
}

/** Whether the open modal is what this window asks for. New results of the meter join those that are open only after them. */
const isShownBy = (open: UnreadWindow, window: UnreadWindow) => {
  if (open.value && window.value) return isSameReading(open.value, window.value)
  if (open.sync && window.sync) {
    const { guidance } = window.sync
    return open.sync.guidance.every(item => guidance.some(each => isDeepEqual(each, item)))
  }
  return !!open.response && open.response === window.response
}

const staysOpen = ({ window: open, showsOnlyValues }: OpenWindow, windows: UnreadWindow[]) => {
  const [first] = windows
  if (showsOnlyValues) return !first || !(mayInterrupt(first) || first.sync?.isAwaited)
  if (!windows.some(each => isShownBy(open, each))) return false
  return !mayInterrupt(first!) || compareRanks(first!, open) >= 0
}

/** Whether another modal covers urgent guidance, such as the notice that a sync has failed. */
const isCovered = ({ window, key, showsOnlyValues }: OpenWindow) =>
  isUrgent(window) && !showsOnlyValues && !!key && key !== topModalKey()

const open = (person: Person, window: UnreadWindow) => {
  const { target, sync } = window
  if (sync) currentStore().dispatch(zeltoMeterSyncComplete(sync.records, sync.guidance))
  // A web page would lie above it. The person loses what they have typed there.
  if (mayInterrupt(window)) void dismissInAppWebBrowserOverlay()
  navigateToBiomarkerResponseModal(target)

  const isOpen = openModalIds().at(-1) === target.location
  const showsOnlyValues = !!sync && !sync.guidance.length
  openWindow = { person, window, key: isOpen ? topModalKey() : undefined, showsOnlyValues }
  // Values without guidance count as read at once. Otherwise they would open again after each end of the app.
  changeUnread(person, showsOnlyValues ? removeSyncResult(sync) : afterOpening(window))
}

/** Closes a modal for which something else was opened, or whose guidance no longer applies. */
const withdraw = ({ person, window, key, showsOnlyValues }: OpenWindow) => {
  const isReplaced = !!openWindow
  // The person hasn't closed the list of values, so it comes back.
  if (showsOnlyValues && !openWindow?.window.sync)
    changeUnread(person, addSyncResult({ records: window.sync?.records ?? [], guidance: [] }))
  if (!key || key === openWindow?.key) return
  // The new modal first has to cover the old one, or what is below would be bare for a moment.
  if (isReplaced) setTimeout(() => withdrawModal(key), MODAL_DISMISS_DURATION)
  else withdrawModal(key)
}

/**
 * Makes the screen match the list of whoever is logged in:
 *
 * | first on the list                                | what happens                                     |
 * | ------------------------------------------------ | ------------------------------------------------ |
 * | what is open, or nothing more urgent than that   | nothing, or it comes to the top if it is covered |
 * | something else                                   | it opens, and then the modal before it closes    |
 * | values of the meter, but another window is open  | they wait until none is                          |
 * | nothing                                          | what is open closes, since it no longer applies  |
 */
const update = () => {
  const person = currentPerson()
  if (!person || !isUnreadLoaded(person)) return
  const previous = openWindow?.person === person ? openWindow : undefined
  const windows = windowsToRead(person, previous)
  const stays = !!previous && staysOpen(previous, windows)
  if (stays && !isCovered(previous)) return

  const next = stays ? previous.window : windows[0]
  openWindow = undefined
  const waits = next?.rank === 'meter' && !next.sync?.isAwaited && isWindowOpen()
  if (waits) whenNoWindowIsOpen(update)
  else if (next) open(person, next)
  if (previous) withdraw(previous)
}

/** Shows the person who is logged in what they have to read first. To be called whenever that may have changed. */
export const showGuidance = async () => {
  await loadUnread(currentPerson())
  update()
}

/** Changes what a person still has to read. Call `showGuidance` afterwards. If one change fails, the others are made all the same. */
export const changeGuidance = (person: Person, ...changes: Change[]) =>
  changeUnread(person, unread =>
    [...changes, dropOld(Date.now())].reduce((latest, change) => {
      try {
        return change(latest)
      } catch (error) {
        captureException(error)
        return latest
      }
    }, unread),
  )

/** To be called as soon as the app knows of values, whether they are sent or not. */
export const noteValues = (person: Person, values: KnownValue[]) => {
  if (!values.length) return
  changeGuidance(person, addValues(values))
  void showGuidance()
  setTimeout(() => {
    changeGuidance(person, stopWaiting(values))
    // Somebody else may be logging in by then.
    if (String(currentPerson()) === String(person)) void showGuidance()
  }, GUIDANCE_TIMEOUT_MS)
}

/** To be called when the person has gone through the guidance of the meter. They may go on looking at the values. */
export const markSyncResultAsRead = () => {
  const { sync } = openWindow?.window ?? {}
  if (!openWindow || !sync) return
  openWindow.showsOnlyValues = true
  changeGuidance(openWindow.person, removeSyncResult(sync))
  void showGuidance()
}

let closedWindow: OpenWindow | undefined

onShellEvent('modalDismissed', ({ key }) => {
  if (!openWindow || key !== openWindow.key) return
  closedWindow = openWindow
  openWindow = undefined
  void Promise.resolve().then(() => {
    if (closedWindow && closedWindow.person === currentPerson())
      changeUnread(closedWindow.person, afterReading(closedWindow.window))
    closedWindow = undefined
    update()
  })
})

// A new root closes all modals, too, but nobody has read them then. This event follows at once.
onShellEvent('replaced', ({ key }) => {
  if (key === closedWindow?.key) closedWindow = undefined
})

// After a login, the web page of a link may come later than the guidance.
const closeWebPage = () => {
  if (!openWindow || openWindow.showsOnlyValues || !mayInterrupt(openWindow.window)) return
  // An article may lie above a question, and a link in it has to open its page.
  const isOnTop = openWindow.key === topModalKey()
  if (isOnTop || isUrgent(openWindow.window)) void dismissInAppWebBrowserOverlay()
}
onShellEvent('appeared', closeWebPage, IN_APP_WEB_BROWSER_ID)
