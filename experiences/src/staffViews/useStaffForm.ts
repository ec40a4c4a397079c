import { warnBeforeClose } from '@zelto/platform/closeWarning'
import { changedBy, type Versions, versionsOf } from '@zelto/utils/merge'
import { trimTexts } from '@zelto/utils/texts'
import { isDeepEqual } from '@zelto/utils/values'
import { useCallback, useEffect, useRef } from 'react'
import { type UseFormReturn } from 'react-hook-form'

/** What a save needs to know of the form. It adds what is stored then (`theirs`), and merges. */
export type TypedVersions<Values> = Omit<Versions<Values>, 'theirs'>

/**
 * For a form in which staff correct a record, while the patient or a colleague may change it, too. Its text stays where staff have
 * changed it, and shows what is stored everywhere else. The browser asks before it closes a form with unsaved text.
 *
 * Give `formRef` to the `Form`. A save merges `typedVersions`, calls `addSent` before it sends them, and `confirmSent` once they are
 * stored. Whoever loads the record calls `showStored`.
 */
export const useStaffForm = <Values extends object>(
  stored: Values,
  /** Fields that are one thing, such as the lines of an address: they stay or change together. */
  joinedFields: readonly (keyof Values)[] = [],
) => {
  const formRef = useRef<UseFormReturn<any>>(null)
  /** The values that staff have started from. Where the form differs from them, staff have changed it. */
  const baseRef = useRef(stored)
  /** The values of saves without an answer. */
  const sentRef = useRef<readonly Values[]>([])

  const hasUnsavedText = useCallback(() => {
    const mine = formRef.current?.getValues()
    return !!mine && !isDeepEqual(trimTexts(mine), trimTexts(baseRef.current))
  }, [])
  useEffect(() => warnBeforeClose(hasUnsavedText), [hasUnsavedText])

  /** Without the blanks around the texts: what is stored has none, so they would count as a change by staff. */
  const typedVersions = (formValues: Values): TypedVersions<Values> => ({
    base: trimTexts(baseRef.current),
    mine: trimTexts(formValues),
    sent: sentRef.current,
  })

  const showStored = (theirs: Values) => {
    const form = formRef.current
    if (!form) return
    const base = { ...baseRef.current }
    const mine = { ...(form.getValues() as Values) }
    const versions = { ...typedVersions(mine), theirs }
    for (const field of Object.keys(theirs) as (keyof Values)[]) {
      const part = joinedFields.includes(field) ? joinedFields : [field]
      const read = (values: Values) => part.map(each => values[each])
      const by = changedBy(versionsOf(versions, read))
      // What both have changed keeps its base: if staff take their text back, they have changed nothing.
      if (by !== 'both') base[field] = theirs[field]
      // A saved text loses its blanks. One that staff have just typed stays: the next word may follow.
      const isNew = !isDeepEqual(read(baseRef.current), read(theirs))
      if (by === 'them' || (by === 'nobody' && isNew)) mine[field] = theirs[field]
    }
    baseRef.current = base
    sentRef.current = []
    form.setValues(mine)
    // Updates the errors of the changed values. Fields that staff haven't reached yet show none: see `useField`.
    void form.trigger()
  }

  return {
    formRef,
    baseRef,
    sentRef,
    hasUnsavedText,
    showStored,
    typedVersions,
    addSent: (values: Values) => {
      sentRef.current = [...sentRef.current, values]
    },
    /** To be called with the form's values of a save that has succeeded. */
    confirmSent: (formValues: Values) => {
      // `showStored` may have found out before.
      if (!sentRef.current.length) return
      baseRef.current = formValues
      sentRef.current = []
    },
    /** For another record, which gets none of what was typed. */
    startOver: (theirs: Values) => {
      baseRef.current = theirs
      sentRef.current = []
      formRef.current?.reset(theirs)
    },
  }
}
