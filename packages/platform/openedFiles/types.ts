import type { ReactNode } from 'react'

export interface OpenedFileProps {
  /** The address that the page has made for the content: "blob:…". `openLink` refuses such addresses. */
  url: string
  /** What a screen reader calls it. */
  name: string
}

export interface FileLinkProps extends Pick<OpenedFileProps, 'url'> {
  children: ReactNode
}
