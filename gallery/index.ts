import './standIns'
import { loadFonts } from '@zelto/platform/fonts'
import '@zelto/ui-kit/icons/iconComponents'
import { registerRootComponent } from 'expo'
import { Gallery } from './Gallery'

void loadFonts().then(() => registerRootComponent(Gallery))
