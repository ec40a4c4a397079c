import { useEffect, useEffectEvent, useRef } from 'react'
import { useFormContext } from 'react-hook-form'
import { type usePages } from './usePages'

interface Props {
  pages: Pick<ReturnType<typeof usePages>, 'page' | 'readValues' | 'connect'>
  /** Checks the answers. Another function comes with another language. */
  validate: unknown
}

/**
 * Connects the fields of a page with the answers of the whole form. It stands before the questions: some of them write into
 * the fields as they appear, and that must not be reset afterwards.
 */
export const PageValues = ({ pages, validate }: Props) => {
  const { getErrors, getValues, reset, trigger } = useFormContext()
  const lastPage = useRef(pages.page)

  const connect = useEffectEvent(() => {
    // The server has changed the form while it is open, and asks something else on this page.
    if (lastPage.current !== pages.page) reset(pages.readValues())
    lastPage.current = pages.page
    return pages.connect({ getValues, reset })
  })
  useEffect(() => connect(), [pages.page])

  /** Checks the fields again if errors are on show. */
  const translateErrors = useEffectEvent(() => {
    if (Object.keys(getErrors()).length) void trigger()
  })
  useEffect(() => translateErrors(), [validate])
  return null
}
