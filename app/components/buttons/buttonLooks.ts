/*
 * Defines the colours and borders that `AppButton` picks by its `type`. The button lays them over
 * its basic styles, and its pale styles over both when it is disabled, so an entry here only needs
 * what differs from the basic ones.
 */
import { Colors } from '@zelto/theme/colors'
import { Shadows } from '@zelto/theme/shadows'
import { Sizes } from '@zelto/theme/sizes'
import { Theme } from '@zelto/theme/theme'
import { type TextStyle, type ViewStyle } from 'react-native'

export interface Look {
  /** Without it, only the label is visible. */
  frame?: ViewStyle
  /**
   * Can undo basic styles too: `plainText` sets the horizontal padding to 0 in place of the usual
   * gutter.
   */
  label: TextStyle
  /**
   * Has to stand out from the frame, because the spinner takes the label's place inside it.
   */
  spinner: 'light' | 'dark'
}

/**
 * Shared by `primary` and `dailyTrackingEnter`, so a change here affects both.
 */
const filled: Look = {
  frame: { backgroundColor: Theme.primaryColor, boxShadow: Shadows.button(Theme.primaryColor) },
  label: { color: Theme.primaryLabelColor },
  spinner: 'light',
}

/** The colours of an `AppButton`, by its `type`. */
export const LOOKS = {
  primary: filled,
  primaryLight: {
    frame: { backgroundColor: Theme.primaryLightColor },
    label: { color: Theme.primaryLightLabelColor },
    spinner: 'dark',
  },
  secondary: {
    frame: { backgroundColor: Colors.white, borderWidth: 2, borderColor: Theme.primaryColor },
    label: { color: Theme.secondaryLabelColor },
    spinner: 'dark',
  },
  secondaryLight: {
    frame: { backgroundColor: 'transparent', borderWidth: 2, borderColor: Theme.secondaryLightBorderColor },
    label: { color: Theme.secondaryLightLabelColor },
    spinner: 'light',
  },
  secondaryDanger: {
    frame: { backgroundColor: 'transparent', borderWidth: 1, borderColor: Colors.ironRed700 },
    label: { color: Colors.ironRed700 },
    spinner: 'dark',
  },
  dailyTrackingEnter: {
    ...filled,
    frame: { ...filled.frame, borderRadius: 0.7 * Sizes.CARD_RADIUS },
  },
  plainText: {
    label: { color: Theme.linkColor, backgroundColor: 'transparent', paddingHorizontal: 0 },
    spinner: 'dark',
  },
} satisfies Record<string, Look>
