import { useEffect, useEffectEvent, useRef } from 'react'
import { useFormContext } from 'react-hook-form'
import { type usePages } from './usePages'

interface Props {
  pages: Pick<ReturnType<typeof usePages>, 'page' | 'readValues' | 'connect'>
  /** Checks the answers. Another function comes with another language. */
  validate: unknown
}

/** Connects the fields around it with the state of the form to which their page belongs. */
export const PageValues = ({ pages, validate }: Props) => {
  const { getErrors, getValues, reset, trigger } = useFormContext()
  const lastPage = useRef(pages.page)

  const connect = useEffectEvent(() => {
    // The server has sent the form anew, and asks something else on this page.
    if (lastPage.current !== pages.page) reset(pages.readValues())
    lastPage.current = pages.page
    return pages.connect({ getValues, reset })
  })
  useEffect(() => connect(), [pages.page])

  const translateErrors = useEffectEvent(() => {
    if (Object.keys(getErrors()).length) void trigger()
  })
  useEffect(() => translateErrors(), [validate])
  return null
}
