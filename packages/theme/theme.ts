import { layout } from '@zelto/tokens/base/layout'
import { Colors } from './colors'
import { Palette } from './palette'

/** The colours of the app's own components, by their purpose. */
export const Theme = {
  /** The tinted ground of pages. */
  backgroundColor: layout.pageBackground,
  border: Colors.carbonGray400,
  borderLight: Colors.carbonGray300,
  carbonLight: Palette.carbonLight,
  linkColor: Colors.oxygenBlue700,

  navigationBarBg: layout.pageBackground,
  navigationTitleColor: Colors.calciumBlue900,
  navigationIconColor: Colors.oxygenBlue700,
  navigationTintColor: Colors.oxygenBlue700,

  primaryColor: Colors.oxygenBlue700,
  primaryLightColor: 'rgba(255, 255, 255, 0.9)',
  primaryLabelColor: Colors.white,
  primaryLightLabelColor: Colors.calciumBlue700,
  secondaryLabelColor: Colors.oxygenBlue700,
  secondaryLightLabelColor: Colors.white,
  secondaryLightBorderColor: Colors.white,
  footerActionsBg: Colors.white,

  accessoryCheckedBg: Colors.oxygenBlue700,
  inputBorderColor: Colors.carbonGray600,
  inputErrorColor: Colors.ironRed700,
  inputLabelColor: Colors.calciumBlue700,
  inputPlaceholderColor: Colors.carbonGray600,
  inputTextColor: Colors.calciumBlue900,
  inputUnderlayColor: Colors.oxygenBlue100,

  // For the spinner that appears if a login takes long.
  slowLoadingColor: '#5484a4',

  goalProgressBarFilled: Colors.oxygenBlue700,
  goalProgressBarEmpty: Colors.carbonGray200,

  messageInputBg: Colors.white,
  dateSentText: Colors.carbonGray700,
  chatBubbleBgColorCoach: Colors.white,
  chatBubbleBgColorPatient: Colors.oxygenBlue700,
  chatBubbleBgColorPatientResponse: Colors.white,
  chatBubbleBorderColor: Colors.calciumBlue100,
  chatBubbleBorderColorPatientResponse: Colors.oxygenBlue700,
  chatBubbleTextCoach: Colors.carbonGray900,
  chatBubbleTextChatbot: Colors.carbonGray900,
  chatBubbleTextUser: Colors.white,
  chatBubbleTextUserResponse: Colors.oxygenBlue700,
}
