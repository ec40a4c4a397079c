import { type Options } from '@zelto/platform/navigation'
import { Colors } from '@zelto/theme/colors'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Shadows } from '@zelto/theme/shadows'
import { Sizes } from '@zelto/theme/sizes'
import { Theme } from '@zelto/theme/theme'
import { StyleSheet } from 'react-native'

/** What bars and screens look like, unless a screen says otherwise. */
export const defaultOptions: Options = {
  statusBar: { background: Theme.navigationBarBg },
  topBar: {
    background: Theme.navigationBarBg,
    border: { width: 0 },
    title: { ...FontWeight.semibold, color: Theme.navigationTitleColor, fontSize: FontSize[6] },
    backButton: { color: Theme.navigationIconColor },
  },
  layout: { background: Theme.backgroundColor },
  bottomTabs: {
    background: Colors.white,
    border: { color: Colors.calciumBlue100, width: StyleSheet.hairlineWidth },
    radius: 24,
    shadow: Shadows.tabBar,
  },
  bottomTab: {
    ...FontWeight.semibold,
    fontSize: Sizes.isWindowSm() ? FontSize[2] : FontSize[3],
    color: Colors.carbonGray600,
    selectedColor: Colors.oxygenBlue700,
    iconInsets: { top: 2, right: 0, bottom: -2, left: 0 },
  },
  popGesture: true,
}
