import { isAndroid } from '@zelto/platform/name'
import { showOverlay } from '@zelto/platform/navigation'
import { Colors } from '@zelto/theme/colors'
import { overlayDismisser, overlayOpener } from './operations'
import { screen } from './rootLayout'
import { ADD_BIOMARKER_MENU_ID, IMAGE_MODAL_ID, IN_APP_WEB_BROWSER_ID, VIDEO_OVERLAY_ID } from './screenIds'
import { type PropsOf } from './screenProps'

export const navigateToAddBiomarkerMenuOverlay = overlayOpener(ADD_BIOMARKER_MENU_ID)
export const navigateToImageModalOverlay = overlayOpener(IMAGE_MODAL_ID)
export const navigateToInAppWebBrowserOverlay = overlayOpener(IN_APP_WEB_BROWSER_ID)

export const navigateToVideoOverlay = (passProps: PropsOf<typeof VIDEO_OVERLAY_ID>) => {
  const { component } = screen(VIDEO_OVERLAY_ID, passProps)
  const options = isAndroid() ? { layout: { background: Colors.black } } : undefined
  return showOverlay({ component: { ...component, options } })
}

export const dismissAddBiomarkerMenuOverlay = overlayDismisser(ADD_BIOMARKER_MENU_ID)
export const dismissImageModalOverlay = overlayDismisser(IMAGE_MODAL_ID)
export const dismissInAppWebBrowserOverlay = overlayDismisser(IN_APP_WEB_BROWSER_ID)
export const dismissVideoOverlay = overlayDismisser(VIDEO_OVERLAY_ID)
