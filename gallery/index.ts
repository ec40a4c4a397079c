import { loadFonts } from '@zelto/platform/fonts'
import { registerRootComponent } from 'expo'
import { Gallery } from './Gallery'

void loadFonts().then(() => registerRootComponent(Gallery))
