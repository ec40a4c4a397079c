/*
 * Decides how a response from the programme is drawn, given its key. One table maps keys to views,
 * and both exported functions read it: isKnown tests whether a key can be shown, viewOf returns
 * the component. A blood pressure key is known by its prefix alone, so it needs no entry and then
 * gets Guidance as the fallback. The views take the same items prop, so whoever renders one
 * needn't know which it is.
 */
import { AppText } from '@zelto/theme/AppText'
import { lookupTable } from '@zelto/theme/lookupTable'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { type ComponentType } from 'react'
import { View } from 'react-native'
import ModalHeader from '../../components/text/ModalHeader'
import SectionHeader from '../../components/text/SectionHeader'
import * as keys from '../../readings/reflectionResponseKeys'
import { PostMealGlucoseFoodReflectionResponse } from './PostMealGlucoseFoodReflectionResponse'
import { ProgrammeText } from './ProgrammeText'

/** A part of the programme's response. */
export interface ResponseItem {
  /**
   * Used as the React key in the lists below, so it must be unique among the items of one
   * response.
   */
  key: string
  /**
   * Shown as a section header for ketones. Guidance ignores it.
   */
  title?: string
  /**
   * Guidance replaces missing content with an empty string, while the ketone view passes it on as
   * it is.
   */
  content?: string
}

type ResponseView = ComponentType<{ items: ResponseItem[] }>

/** Says what to do about glucose or blood pressure that is out of range. */
const Guidance: ResponseView = ({ items }) => (
  <View style={{ gap: Space[7] }}>
    {items.map(({ key, content = '' }) => (
      <ProgrammeText key={key} text={content} />
    ))}
  </View>
)

/** Explains possible causes of low ketones. */
const KetoneReflectionResponse: ResponseView = ({ items }) => (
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

/**
 * Partial makes a lookup possibly undefined, which is why viewOf needs its fallback. The Guidance
 * entries look redundant beside that fallback, but isKnown relies on them: without its entry, a
 * key lacking the blood pressure prefix would still be drawn as Guidance, yet count as unknown.
 */
const VIEWS = lookupTable<Partial<Record<string, ResponseView>>>({
  [keys.REFLECTION_RESPONSE_KEY]: PostMealGlucoseFoodReflectionResponse,
  [keys.REFLECTION_RESPONSE_KEY_DMOC]: Guidance,
  [keys.REFLECTION_RESPONSE_KEY_DMOC_SYMPTOMS]: Guidance,
  [keys.REFLECTION_RESPONSE_KEY_NON_DMOC]: Guidance,
  [keys.REFLECTION_RESPONSE_KEY_NON_DMOC_SYMPTOMS]: Guidance,
  [keys.REFLECTION_RESPONSE_KEY_DMOC_GLUCOSE_UNDER_50]: Guidance,
  [keys.REFLECTION_RESPONSE_KEY_DMOC_GLUCOSE_FROM_50_TO_UNDER_70]: Guidance,
  [keys.REFLECTION_RESPONSE_KEY_DM_UNDER_80]: Guidance,
  [keys.REFLECTION_RESPONSE_LOW_WITH_NO_SYMPTOMS]: Guidance,
  [keys.REFLECTION_RESPONSE_LOW_WITH_SYMPTOMS]: Guidance,
  [keys.REFLECTION_RESPONSE_HIGH_WITH_NO_SYMPTOMS]: Guidance,
  [keys.REFLECTION_RESPONSE_HIGH_WITH_SYMPTOMS]: Guidance,
  [keys.REFLECTION_RESPONSE_KETONES_MORNING_TESTING]: KetoneReflectionResponse,
  [keys.REFLECTION_RESPONSE_KETONES_ILLNESS]: KetoneReflectionResponse,
  [keys.REFLECTION_RESPONSE_KETONES_NEW_MEDICATIONS]: KetoneReflectionResponse,
  [keys.REFLECTION_RESPONSE_KETONES_TOO_MANY_CARBS]: KetoneReflectionResponse,
  [keys.REFLECTION_RESPONSE_KETONES_TOO_MUCH_PROTEIN]: KetoneReflectionResponse,
  [keys.REFLECTION_RESPONSE_KETONES_SELECTED_NONE]: KetoneReflectionResponse,
})

/** Whether this version of the app knows the key of a response. */
export const isKnown = (key: string | null) =>
  !!key && (key.startsWith(keys.STARTS_WITH_REFLECTION_RESPONSE_FOR_ABNORMAL_BLOOD_PRESSURE) || key in VIEWS)

/** Returns the component that shows responses with this key. Unknown ones are shown as plain text. */
export const viewOf = (key: string) => VIEWS[key] ?? Guidance
