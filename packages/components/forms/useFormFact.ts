import { afterPress } from '@zelto/platform/pressEnd'
import { useCallback, useSyncExternalStore } from 'react'
import { type Control, type UseFormReturn } from 'react-hook-form'

// One subscription to a form serves all that follow it: each costs a copy of the form's values at every change.
const followers = new WeakMap<Control, Set<() => void>>()

const follow = ({ control, subscribe }: UseFormReturn, onChange: () => void) => {
  const existing = followers.get(control)
  const all = existing ?? new Set()
  all.add(onChange)
  if (!existing) {
    followers.set(control, all)
    subscribe({
      formState: { errors: true, touchedFields: true },
      // An error that appears moves what stands below it: perhaps just what is being pressed.
      callback: () => afterPress(() => all.forEach(tell => tell())),
    })
  }
  return () => void all.delete(onChange)
}

/**
 * Reads what a form knows of its errors and of the fields that were touched. The component is drawn again only when that
 * gives something else.
 */
export const useFormFact = <Fact extends string | number | boolean | undefined>(
  form: UseFormReturn,
  read: (form: UseFormReturn) => Fact,
) =>
  useSyncExternalStore(
    useCallback(onChange => follow(form, onChange), [form]),
    () => read(form),
  )
