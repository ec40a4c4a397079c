/*
 * Marks the root element as portal or gallery, loads only the one that the path asks for, and
 * registers it once the fonts are loaded too.
 */
import './standIns'
import { loadFonts } from '@zelto/platform/fonts'
import '@zelto/ui-kit/icons/iconComponents'
import { registerRootComponent } from 'expo'
import { isPortal } from './isPortal'

const loadPage = async () => {
  document.documentElement.className = isPortal ? 'portal' : 'gallery'
  if (isPortal) return (await import('./portals/Portal')).Portal
  return (await import('./Gallery')).Gallery
}

void Promise.all([loadPage(), loadFonts()]).then(([Page]) => registerRootComponent(Page))
