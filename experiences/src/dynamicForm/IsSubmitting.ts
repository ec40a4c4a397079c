import { createContext } from 'react'

/** Whether the page around a question is being sent. */
export const IsSubmitting = createContext(false)
