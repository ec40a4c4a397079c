import { arrowKeys } from '@zelto/platform/arrowKeys'
import { type ReactNode } from 'react'
import { Row } from '../layout/layout'

/** A row of `SubTabItem`s. In a browser, the arrow keys move between them. */
export const SubTabGroup = ({ children }: { children?: ReactNode }) => (
  <Row alignItems="stretch" role="tablist" {...arrowKeys('tab')}>
    {children}
  </Row>
)
