import { isValidElement, type ReactNode } from 'react'

/** Returns only the words of a formatted message, which is a list of elements if it contains links or styled parts. */
export const plainText = (formatted: ReactNode): string => {
  if (Array.isArray(formatted)) return formatted.map(plainText).join('')
  if (isValidElement<{ children?: ReactNode }>(formatted)) return plainText(formatted.props.children)
  return typeof formatted === 'string' || typeof formatted === 'number' ? String(formatted) : ''
}
