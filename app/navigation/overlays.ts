import { isAndroid } from '@zelto/platform/name'
import { showOverlay } from '@zelto/platform/navigation'
import { Colors } from '@zelto/theme/colors'
import { dismissesOverlay, opensOverlay, type PropsOf } from './operations'
import { screen } from './rootLayout'
import { ADD_BIOMARKER_MENU_ID, IMAGE_MODAL_ID, IN_APP_WEB_BROWSER_ID, VIDEO_OVERLAY_ID } from './screenIds'

export const navigateToAddBiomarkerMenuOverlay = opensOverlay(ADD_BIOMARKER_MENU_ID)
export const navigateToImageModalOverlay = opensOverlay(IMAGE_MODAL_ID)
export const navigateToInAppWebBrowserOverlay = opensOverlay(IN_APP_WEB_BROWSER_ID)

export const navigateToVideoOverlay = (passProps: PropsOf<typeof VIDEO_OVERLAY_ID>) => {
  const { component } = screen(VIDEO_OVERLAY_ID, passProps)
  const options = isAndroid() ? { layout: { background: Colors.black } } : undefined
  return showOverlay({ component: { ...component, options } })
}

export const dismissAddBiomarkerMenuOverlay = dismissesOverlay(ADD_BIOMARKER_MENU_ID)
export const dismissImageModalOverlay = dismissesOverlay(IMAGE_MODAL_ID)
export const dismissInAppWebBrowserOverlay = dismissesOverlay(IN_APP_WEB_BROWSER_ID)
export const dismissVideoOverlay = dismissesOverlay(VIDEO_OVERLAY_ID)
