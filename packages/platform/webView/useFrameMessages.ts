import { type RefObject, useEffect, useEffectEvent } from 'react'

/**
 * What a page in a frame tells the app. Only pages of the local back end do, by a script that is in each of them
 * (backend/server/talkToApp.js). The app can't add a script to the pages of other sites.
 */
export interface FrameMessage {
  /** The page has loaded, under this address. */
  ready?: string
  /** The person has pressed a link to this address. */
  link?: string
  /** What the page has sent by `ReactNativeWebView.postMessage`. */
  message?: string
}

/** Calls the listener with each message of the page in this frame. */
export const useFrameMessages = (
  frame: RefObject<HTMLIFrameElement | null>,
  onFrameMessage: (message: FrameMessage) => void,
) => {
  const handleMessage = useEffectEvent(({ source, data }: MessageEvent<FrameMessage | undefined>) => {
    const isFromFrame = source !== null && source === frame.current?.contentWindow
    if (isFromFrame && data) onFrameMessage(data)
  })
  useEffect(() => {
    const listener = (event: MessageEvent) => handleMessage(event)
    addEventListener('message', listener)
    return () => removeEventListener('message', listener)
  }, [])
}
