import { TessorTextLink } from '@zelto/components/text/tessorText'
import { SUPPORT_EMAIL } from '@zelto/translations/names'
import { type ReactNode } from 'react'

/** Makes a part of a text a link. Without `onLinkPress` the system opens it. */
export const linkTo = (link: string, onLinkPress?: (link: string) => void) => (content: ReactNode) => (
  <TessorTextLink link={link} onLinkPress={onLinkPress} textDecorationLine="underline">
    {content}
  </TessorTextLink>
)

export const linkToSupport = linkTo(`mailto:${SUPPORT_EMAIL}`)(SUPPORT_EMAIL)
