import { isValidElement, type ReactNode } from 'react'

/** The words of a formatted message. With links or styled parts in it, that is a list of elements. */
export const plainText = (formatted: ReactNode): string => {
  if (Array.isArray(formatted)) return formatted.map(plainText).join('')
  if (isValidElement<{ children?: ReactNode }>(formatted)) return plainText(formatted.props.children)
  return typeof formatted === 'string' || typeof formatted === 'number' ? String(formatted) : ''
}
