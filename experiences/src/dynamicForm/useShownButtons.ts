import { showWhole } from '@zelto/platform/scrollIntoView'
import { useEffect, useEffectEvent, useRef } from 'react'
import { type View } from 'react-native'

/** The space between the buttons and the end of the page. */
const SPACE_BELOW = 20

interface Options {
  isSubmitting: boolean
  /** Whether the last submit of this page has failed. */
  isRefused: boolean
  /** The error that the page shows above its buttons. It may also be that of the previous page. */
  error: string | undefined
}

/**
 * The error of a submit appears above the buttons, and moves them down, often out of sight. This scrolls until they are in sight
 * again, unless the person has gone on typing since the press on the button.
 *
 * Gives the refs for the page and for its buttons, and a function to call at each change of an answer.
 */
export const useShownButtons = ({ isSubmitting, isRefused, error }: Options) => {
  const page = useRef<View>(null)
  const buttons = useRef<View>(null)
  const hasTyped = useRef(false)
  const showButtons = useEffectEvent(() => {
    if (!error || hasTyped.current) return
    // A page that opens with the error of the previous one is read from its beginning, which stays in sight.
    showWhole(isRefused ? buttons.current : page.current, SPACE_BELOW)
  })
  useEffect(() => {
    if (isSubmitting) {
      hasTyped.current = false
      return
    }
    // In a timeout, because a new page is scrolled to its start by an effect that runs after this one.
    const timer = setTimeout(() => showButtons())
    return () => clearTimeout(timer)
  }, [isSubmitting])

  const noteChange = () => {
    hasTyped.current = true
  }
  return { page, buttons, noteChange }
}
