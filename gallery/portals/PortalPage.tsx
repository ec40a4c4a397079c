import {
  createScreenHeadings,
  screenNames,
  ScreenHeadingsContext,
} from '@zelto/platform/headings/screenHeadings'
import { type ReactNode, useEffect, useState } from 'react'

const KEY = 'portal'

interface Props {
  /** Whether white cards lie on the page, which then has another colour. */
  hasCards?: boolean
  /** The `StandInStrip`, which is no part of the page. */
  strip?: ReactNode
  children: ReactNode
}

/** A page of a web portal, named by its first heading. It has no frame: the flows scroll the page and measure the window. */
export const PortalPage = ({ hasCards, strip, children }: Props) => {
  const [headings] = useState(() => createScreenHeadings(KEY))
  const { [KEY]: name = '' } = screenNames.use()
  useEffect(() => {
    document.title = name ? `${name} - Zelto` : 'Zelto'
  }, [name])
  return (
    <ScreenHeadingsContext value={headings}>
      {strip}
      <main className={hasCards ? 'tinted' : undefined}>{children}</main>
    </ScreenHeadingsContext>
  )
}
