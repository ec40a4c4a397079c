import { DOUBLE_PRESS_MS } from '@zelto/ui-kit/hooks/useSinglePress'
import { useRef } from 'react'
import { type UseFormReturn } from 'react-hook-form'

interface Options {
  form: UseFormReturn
  /** Returns false, or rejects, if the values weren't accepted. */
  onSubmit: (values: any) => unknown
  onInvalid?: (form: UseFormReturn) => void
}

/**
 * Returns a function that submits the form if all fields are valid. While it runs, further calls do nothing. After a
 * successful submit this lasts a second longer, so that a double press doesn't submit twice.
 */
export const useSubmit = ({ form, onSubmit, onInvalid }: Options) => {
  const isBlocked = useRef(false)
  const unblock = () => {
    isBlocked.current = false
  }

  return async () => {
    if (isBlocked.current) return
    isBlocked.current = true
    let isAccepted = false
    try {
      // Fields only show their errors once they are touched. This touches all fields on show. One that appears later shows
      // its error after the person has left it, or at the next submit.
      await form.trigger(undefined, { shouldTouch: true })
      const submitValid = form.handleSubmit(
        async values => {
          isAccepted = (await onSubmit(values)) !== false
        },
        () => onInvalid?.(form),
      )
      await submitValid()
    } finally {
      if (isAccepted) setTimeout(unblock, DOUBLE_PRESS_MS)
      else unblock()
    }
  }
}
