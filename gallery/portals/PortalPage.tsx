import {
  createScreenHeadings,
  screenNames,
  ScreenHeadingsContext,
} from '@zelto/platform/headings/screenHeadings'
import { type ReactNode, useEffect, useState } from 'react'

const KEY = 'portal'

/** A page of a web portal, named by its first heading. It has no frame: the flows scroll the page and measure the window. */
export const PortalPage = ({ children }: { children: ReactNode }) => {
  const [headings] = useState(() => createScreenHeadings(KEY))
  const { [KEY]: name = '' } = screenNames.use()
  useEffect(() => {
    document.title = name ? `${name} - Zelto` : 'Zelto'
  }, [name])
  return (
    <ScreenHeadingsContext value={headings}>
      <main>{children}</main>
    </ScreenHeadingsContext>
  )
}
