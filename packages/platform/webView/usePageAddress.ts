import { useRef } from 'react'
import type { WebViewProps as NativeProps } from 'react-native-webview'
import { isAndroid } from '../name'
import type { WebViewProps } from './types'

interface Options extends Pick<WebViewProps, 'onAddress' | 'onCanGoBack'> {
  firstAddress: string
}

/**
 * Keeps the address of the page that is on screen in the native web view of a phone, and reports it to the screen. Returns it as a
 * ref, with the listeners that the native view needs for this.
 */
export const usePageAddress = ({ firstAddress, onAddress, onCanGoBack }: Options) => {
  const currentAddress = useRef(firstAddress)

  const addressListeners = {
    onNavigationStateChange: ({ url, canGoBack }) => {
      currentAddress.current = url
      onCanGoBack?.(canGoBack)
      if (!isAndroid()) onAddress?.(url)
    },
    onLoadProgress: ({ nativeEvent: { url } }) => {
      // On Android this event also comes when a script of the page changes the address.
      if (isAndroid()) onAddress?.(url)
    },
  } satisfies NativeProps

  return { currentAddress, addressListeners }
}
