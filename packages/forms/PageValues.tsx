import { useEffect, useEffectEvent, useRef } from 'react'
import { useFormContext } from 'react-hook-form'
import { type usePages } from './usePages'

interface Props {
  pages: Pick<ReturnType<typeof usePages>, 'visit' | 'page' | 'readValues' | 'connect'>
  /** Checks the answers. Another function comes with another language. */
  validate: unknown
}

/** Connects the fields for one visit to a page. */
const VisitValues = ({ pages, validate }: Props) => {
  const { getErrors, getValues, reset, trigger } = useFormContext()
  const connectedPage = useRef(pages.page)

  const connect = useEffectEvent(() => {
    // Another page during the same visit: the server has changed the form, and this page asks something else now.
    if (connectedPage.current !== pages.page) reset(pages.readValues())
    connectedPage.current = pages.page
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

/**
 * Connects the fields of a page with the answers of the whole form. It stands before the questions: some of them write into
 * the fields as they appear, and that must not be reset afterwards.
 */
export const PageValues = (props: Props) => <VisitValues key={props.pages.visit} {...props} />
