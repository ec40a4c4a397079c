import { TessorTextLink } from '@zelto/components/text/tessorText'
import { type ReactNode } from 'react'

/** Makes a part of a text a link. */
export const linkTo = (link: string) => (content: ReactNode) => (
  <TessorTextLink link={link} textDecorationLine="underline">
    {content}
  </TessorTextLink>
)
