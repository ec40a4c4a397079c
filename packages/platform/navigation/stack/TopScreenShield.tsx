import { useState } from 'react'
import { DoublePressShield } from '../DoublePressShield'

interface Props {
  topKey: string | undefined
  /** The key of the last screen that was closed by a swipe, or '' if there is none. */
  swipedKey: string
}

/**
 * Shields each screen that comes to the top from the second press of a double press, which was meant for the screen before.
 * After a swipe back there is no shield: people have seen the screen come, and may press it at once.
 */
export const TopScreenShield = ({ topKey, swipedKey }: Props) => {
  const [top, setTop] = useState<{ key?: string; previousKey?: string }>({ key: topKey })
  if (top.key !== topKey) setTop({ key: topKey, previousKey: top.key })
  return top.previousKey !== swipedKey && <DoublePressShield key={topKey} />
}
