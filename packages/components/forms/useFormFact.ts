import { afterPress } from '@zelto/platform/pressEnd'
import { useCallback, useSyncExternalStore } from 'react'
import { type Control, type UseFormReturn } from 'react-hook-form'

/**
 * The listeners of each form. They share one subscription, because react-hook-form copies all values of the form at every
 * change, once for each subscription.
 */
const listenersByForm = new WeakMap<Control, Set<() => void>>()

const createListeners = ({ control, subscribe }: UseFormReturn) => {
  const listeners = new Set<() => void>()
  listenersByForm.set(control, listeners)
  subscribe({
    formState: { errors: true, touchedFields: true },
    // A new error text moves everything below it. During a press, the pressed button could move away and miss the press.
    callback: () => afterPress(() => listeners.forEach(notify => notify())),
  })
  return listeners
}

const listen = (form: UseFormReturn, onChange: () => void) => {
  const listeners = listenersByForm.get(form.control) ?? createListeners(form)
  listeners.add(onChange)
  return () => void listeners.delete(onChange)
}

/**
 * Reads something from the errors and the touched fields of a form. The component only renders again when `read` returns
 * another value.
 */
export const useFormFact = <Fact extends string | number | boolean | undefined>(
  form: UseFormReturn,
  read: (form: UseFormReturn) => Fact,
) =>
  useSyncExternalStore(
    useCallback(onChange => listen(form, onChange), [form]),
    () => read(form),
  )
