import { createContext } from 'react'

/** Whether the page is being submitted, for the questions on it. */
export const IsSubmitting = createContext(false)
