import { Colors } from './colors'
import { Palette } from './palette'

/** The colours of the app's own components, by their purpose. */
export const Theme = {
  backgroundColor: Colors.carbonGray100,
  border: Colors.carbonGray400,
  borderLight: Colors.carbonGray300,
  carbonLight: Palette.carbonLight,
  linkColor: Colors.oxygenBlue700,

  navigationBarBg: Colors.white,
  navigationTitleColor: Colors.carbonGray900,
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
  // carbonGray300, 7 % darker.
  inputBorderColor: 'rgb(197, 202, 207)',
  inputErrorColor: Colors.ironRed500,
  inputLabelColor: Colors.calciumBlue700,
  inputPlaceholderColor: Colors.carbonGray500,
  inputTextColor: Colors.calciumBlue900,
  inputUnderlayColor: Colors.oxygenBlue100,

  // For the spinner that appears if a login takes long.
  slowLoadingColor: '#5484a4',

  goalProgressBarFilled: Colors.oxygenBlue700,
  goalProgressBarEmpty: Colors.carbonGray200,

  messageInputBg: Colors.white,
  dateSentText: Colors.carbonGray700,
  // Any darker, the links in a message would be hard to read.
  chatBubbleBgColorCoach: Colors.oxygenBlue100,
  chatBubbleBgColorPatient: Colors.oxygenBlue700,
  chatBubbleBgColorPatientResponse: Colors.white,
  chatBubbleBorderColor: Colors.carbonGray300,
  chatBubbleBorderColorPatientResponse: Colors.oxygenBlue700,
  chatBubbleTextCoach: Colors.carbonGray900,
  chatBubbleTextChatbot: Colors.carbonGray900,
  chatBubbleTextUser: Colors.white,
  chatBubbleTextUserResponse: Colors.oxygenBlue700,
}
