import { type ImageMap } from '@zelto/experiences/questionnaire/FollowUpView'

const woop = require('../../static/images/behavioral_rovivi/woop.png')

/** Screenshots of the activities that the questionnaire may suggest at its end, by their titles. */
export const followUpPictures: ImageMap = {
  'Emotional Agility (1)': require('../../static/images/behavioral_rovivi/emotional_agility_1.png'),
  'Emotional Agility (2)': require('../../static/images/behavioral_rovivi/emotional_agility_2.png'),
  'Revisiting My Why': require('../../static/images/behavioral_rovivi/revisit_why.png'),
  WOOP: woop,
  placeholder: woop,
}
