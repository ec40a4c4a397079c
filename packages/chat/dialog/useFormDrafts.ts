import { useState } from 'react'

/** The values of one form, by the names of its fields. */
export type FormValues = Record<string, string | undefined>

/** The values that the person has typed into the forms of a dialog, by the ids of their prompts. */
export type FormDrafts = Record<number, FormValues>

/** Remembers what is typed into the forms of a dialog: a form that was closed shows it again when it opens. */
export const useFormDrafts = (
  initialDrafts: FormDrafts = {},
  onChange: (drafts: FormDrafts) => void = () => {},
) => {
  const [formDrafts, setFormDrafts] = useState(initialDrafts)
  const changeFormDraft = (dialogPromptId: number, values: FormValues) => {
    const changedDrafts = { ...formDrafts, [dialogPromptId]: values }
    setFormDrafts(changedDrafts)
    onChange(changedDrafts)
  }
  return { formDrafts, changeFormDraft }
}
