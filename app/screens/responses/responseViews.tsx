import { AppText } from '@zelto/theme/AppText'
import { mapOf } from '@zelto/theme/mapOf'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { type ComponentType } from 'react'
import { View } from 'react-native'
import ModalHeader from '../../components/text/ModalHeader'
import SectionHeader from '../../components/text/SectionHeader'
import { MealGuides } from './MealGuides'
import { ProgrammeText } from './ProgrammeText'

/** One of the things that the programme says. */
export interface ResponseItem {
  key: string
  title?: string
  content?: string
}

type ResponseView = ComponentType<{ items: ResponseItem[] }>

/** What to do about glucose or blood pressure that is out of range. */
const Guidance: ResponseView = ({ items }) => (
  <View style={{ gap: Space[7] }}>
    {items.map(({ key, content = '' }) => (
      <ProgrammeText key={key} text={content} />
    ))}
  </View>
)

/** Why ketones may be low. */
const KetoneCauses: ResponseView = ({ items }) => (
  <View>
    <ModalHeader headerMessage={messages.ketonesReflectonHeader} />
    {items.map(({ key, title, content }) => (
      <View key={key}>
        <SectionHeader label={title} />
        <AppText>{content}</AppText>
      </View>
    ))}
  </View>
)

/** "dmoc" is for patients who take a medication of concern. */
const VIEWS = mapOf<Partial<Record<string, ResponseView>>>({
  reflection_response_glucose_post_meal: MealGuides,
  static_response_hypoglycemia_reflection_dmoc: Guidance,
  static_response_hypoglycemia_reflection_dmoc_symptoms: Guidance,
  static_response_hypoglycemia_reflection_non_dmoc: Guidance,
  static_response_hypoglycemia_reflection_non_dmoc_symptoms: Guidance,
  static_response_glucose_under_50: Guidance,
  static_response_glucose_from_50_to_under_70: Guidance,
  static_response_glucose_under_80_for_dm: Guidance,
  static_response_low_blood_pressure_reflection_no_symptoms: Guidance,
  static_response_low_blood_pressure_reflection_symptoms: Guidance,
  static_response_high_blood_pressure_reflection_no_symptoms: Guidance,
  static_response_high_blood_pressure_reflection_symptoms: Guidance,
  static_response_low_ketone_morning_testing_reflection_symptoms: KetoneCauses,
  static_response_low_ketone_illness_reflection_symptoms: KetoneCauses,
  static_response_low_ketone_new_medications_reflection_symptoms: KetoneCauses,
  static_response_low_ketone_too_many_carbs_reflection_symptoms: KetoneCauses,
  static_response_low_ketone_too_much_protein_reflection_symptoms: KetoneCauses,
  static_response_low_ketone_selected_none_reflection_symptoms: KetoneCauses,
})

export const isKnown = (key: string) => key.startsWith('static_response_blood_pressure') || key in VIEWS

/** How the programme's response with this key is shown. Of one that is new to the app, the text is shown. */
export const viewOf = (key: string) => VIEWS[key] ?? Guidance
