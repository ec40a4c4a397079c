import { useRef } from 'react'

/**
 * Gives the function that takes a typed text for a number: its digits, and its points where a fraction is allowed. In a
 * whole number, what follows a point is ignored until something is deleted: dropping only the point would make 56 of 5.6.
 */
export const useNumberText = (value: string, acceptDecimals: boolean) => {
  const isAfterPoint = useRef(false)
  return (typed: string) => {
    const number = typed.replace(/[^\d.,]/g, '').replace(/,/g, '.')
    if (acceptDecimals) return number
    const isAdding = typed.length > value.length && typed.startsWith(value)
    if (isAfterPoint.current && isAdding) return value
    const [whole = ''] = number.split('.')
    isAfterPoint.current = whole !== '' && whole !== number
    return whole
  }
}
