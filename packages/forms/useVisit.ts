import { useState } from 'react'

/**
 * Gives each visit to a page a number, from 0. A visit begins when another page is shown, also one that was shown before, or when
 * the server has changed the form. The fields, the errors and the submit of a page belong to one visit, and end with it.
 */
export const useVisit = (page: unknown) => {
  const [visit, setVisit] = useState({ page, number: 0 })
  if (visit.page !== page) setVisit({ page, number: visit.number + 1 })
  return visit.number
}
