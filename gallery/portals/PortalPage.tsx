import {
  createScreenHeadings,
  screenNames,
  ScreenHeadingsContext,
} from '@zelto/platform/headings/screenHeadings'
import { type ReactNode, useEffect, useState } from 'react'

const KEY = 'portal'

interface Props {
  /** Whether the page has the ground of the app, as all pages for applicants do. Those of staff are white. */
  isTinted?: boolean
  /** The `StandInStrip`, which is no part of the page. */
  strip?: ReactNode
  children: ReactNode
}

/** A page of a web portal, named by its first heading. It has no frame: the flows scroll the page and measure the window. */
export const PortalPage = ({ isTinted, strip, children }: Props) => {
  const [headings] = useState(() => createScreenHeadings(KEY))
  const { [KEY]: name = '' } = screenNames.use()
  useEffect(() => {
    document.title = name ? `${name} - Zelto` : 'Zelto'
  }, [name])
  return (
    <ScreenHeadingsContext value={headings}>
      {strip}
      <main className={isTinted ? 'tinted' : undefined}>{children}</main>
    </ScreenHeadingsContext>
  )
}
