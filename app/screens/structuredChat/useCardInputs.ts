import { useCallback, useEffect, useState } from 'react'
import { useDraft } from '../../storage/useDraft'

/** What the person has typed into the bot's cards, by the id of the activity and then that of the text input. */
export type CardInputs = Partial<Record<string, Record<string, string>>>

/**
 * Keeps what the person types into the bot's cards. It is also saved as a draft, in case the session ends by itself meanwhile.
 */
export const useCardInputs = () => {
  const { draft, saveDraft } = useDraft<CardInputs>('structuredChat')
  const [inputs, setInputs] = useState(draft ?? {})
  useEffect(() => saveDraft(inputs), [saveDraft, inputs])

  const setInput = useCallback(
    (activityId: string, inputId: string, text: string) =>
      setInputs(previous => ({ ...previous, [activityId]: { ...previous[activityId], [inputId]: text } })),
    [],
  )
  return { inputs, setInput }
}
