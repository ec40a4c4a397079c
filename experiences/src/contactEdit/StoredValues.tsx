import { isSame } from '@zelto/utils/values'
import { useEffect, useEffectEvent } from 'react'
import { useFormContext } from 'react-hook-form'
import { type ContactValues } from './contactValues'

export interface Saved {
  /** As the form had them when "Save" was pressed. */
  typed: ContactValues
  /** As they are stored since. */
  stored: ContactValues
}

/** After a save, shows in the form around it what is stored, also by somebody else. What was typed since stays. */
export const StoredValues = ({ saved }: { saved: Saved }) => {
  const form = useFormContext<ContactValues>()
  const show = useEffectEvent(({ typed, stored }: Saved) => {
    const shown = form.getValues()
    for (const field of Object.keys({ ...typed, ...stored }) as (keyof ContactValues)[])
      if (isSame(shown[field], typed[field]) && !isSame(shown[field], stored[field]))
        form.setValue(field, stored[field])
  })
  useEffect(() => show(saved), [saved])
  return null
}
