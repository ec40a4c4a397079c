import { fillableOutline, outline } from '../drawing'
import * as lucide from '../outlines/lucide'
import * as tabler from '../outlines/tabler'

// Thumbs up: the fist alone, and the hand with its cuff.
const fist =
  'M4.75 11.5l4.1-7.6a1.5 1.5 0 0 1 1.3-.8 2.6 2.6 0 0 1 2.5 3.2l-.8 3.2h5.3a2.75 2.75 0 0 1 2.7 3.3l-1.1 5.25a2.75 2.75 0 0 1-2.7 2.2h-9a2.3 2.3 0 0 1-2.3-2.3z'
const hand =
  'M8.5 11.25l3.1-7.1a1.4 1.4 0 0 1 1.3-.85A2.35 2.35 0 0 1 15.2 6l-.7 3.5h4.3a2.5 2.5 0 0 1 2.45 3l-1.2 5.75a2.5 2.5 0 0 1-2.45 2H8.5z'
const cuff = 'M2.75 11.25H5.5v9H2.75z'
const turned = (...shapes: string[]) => ({ transform: 'rotate(180 12 12)', shapes })

export const people = {
  'alert-user': outline(tabler.userExclamation),
  'baby-boy': outline(tabler.moodKid),
  'blood-drop-2': outline(tabler.dropletHalf),
  'blood-drop': outline(tabler.droplet),
  'blood-droplets': outline(tabler.droplets),
  'cursor-hand': outline(tabler.handFinger),
  dislike: fillableOutline(turned(fist)),
  'family-add-new-member': outline(tabler.usersPlus),
  'family-father': outline(tabler.man),
  'family-grandfather': outline(tabler.old),
  'family-hold': outline(tabler.friends),
  'family-home': outline(lucide.houseHeart),
  'family-mother': outline(tabler.woman),
  'family-umbrella-protect': outline(tabler.umbrella),
  'first-aid': outline(tabler.firstAidKit),
  'gender-female': outline(tabler.genderFemale),
  'gender-male': outline(tabler.genderMale),
  'gender-symbol': outline(tabler.genderBigender),
  'gender-transgender': outline(tabler.genderTransgender),
  'headphones-customer-support': outline(tabler.headset),
  'heart-beat-up': outline(lucide.heartPulse),
  'heart-beat': outline(tabler.heartbeat),
  like: fillableOutline(fist),
  'love-it-hand-give': outline(lucide.handHeart),
  'love-it': outline(tabler.heart),
  'medical-clipboard': outline(lucide.clipboardPlus),
  'medical-doctor': outline(lucide.userRoundStethoscope),
  'medical-health-data': outline(tabler.reportMedical),
  'medical-phone-1': outline(tabler.deviceMobileHeart),
  'medical-phone': outline(tabler.deviceMobilePlus),
  'medical-tool-stethoscope': outline(tabler.stethoscope),
  'medical-tool-syringe': outline(tabler.vaccine),
  'medication-bottle': outline(lucide.pillBottle),
  'medication-pill': outline(tabler.pill),
  'medication-tablets': outline(tabler.pills),
  'multiple-circle': outline(tabler.usersGroup),
  'multiple-neutral-1': outline(lucide.usersRound),
  'multiple-users': outline(tabler.users),
  'organ-brain': outline(tabler.brain),
  'person-bubble-square-1': outline(tabler.messageUser),
  'single-neutral-1': outline(lucide.user),
  'single-neutral-circle': outline(tabler.userCircle),
  'single-neutral-heart': outline(tabler.userHeart),
  'single-neutral-profile-picture': outline(tabler.userScan),
  'single-neutral': outline(tabler.user),
  'skull-1': outline(tabler.skull),
  'social-profile-avatar': outline(tabler.idBadge2),
  'thumbs-down': fillableOutline(turned(hand, cuff)),
  'thumbs-up': fillableOutline(hand, cuff),
  'touch-finger-1': outline(
    'M9 14.75V8a1.5 1.5 0 0 1 3 0v4.75l5.2 1a2.5 2.5 0 0 1 2 2.85l-.5 2.75a2.25 2.25 0 0 1-2.2 1.9h-4.7a3 3 0 0 1-2.4-1.2l-3.2-4.2a1.45 1.45 0 0 1 2.1-2z',
    'M6.25 10.5a5 5 0 1 1 8.5 0',
  ),
  'user-bubble-circle': outline(tabler.messageCircleUser),
  'user-question': outline(tabler.userQuestion),
  'vital-signs': outline(tabler.activityHeartbeat),
}
