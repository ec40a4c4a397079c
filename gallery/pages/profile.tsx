/*
 * Builds the gallery page for the profile menu and the screens that edit one detail each. Every
 * screen gets a fixed `value` and a `changeValue` that does nothing, so what is typed lives in the
 * screen at most and never reaches the menu or another sample. `Wide` gives nearly all of them the
 * full width.
 */
import { PatientProfileMenu } from '@zelto/experiences/profile/PatientProfileMenu'
import { EmailScreen } from '@zelto/experiences/profileEdits/EmailScreen'
import { EmergencyContactScreen } from '@zelto/experiences/profileEdits/EmergencyContactScreen'
import { type LabeledZone } from '@zelto/experiences/profileEdits/labeledZones'
import { LanguageScreen } from '@zelto/experiences/profileEdits/LanguageScreen'
import { NameScreen } from '@zelto/experiences/profileEdits/NameScreen'
import { PersonalGoalScreen } from '@zelto/experiences/profileEdits/PersonalGoalScreen'
import { PhoneScreen } from '@zelto/experiences/profileEdits/PhoneScreen'
import { PreferredNameScreen } from '@zelto/experiences/profileEdits/PreferredNameScreen'
import { TimeZoneScreen } from '@zelto/experiences/profileEdits/TimeZoneScreen'
import { noop } from '@zelto/utils/noop'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'
import { pictures } from '../pictures'

/**
 * `tall` also reserves a minimum height, which only the time zone sample uses; its list of zones
 * needs room below the field.
 */
const styles = StyleSheet.create({ wide: { width: '100%' }, tall: { width: '100%', minHeight: 320 } })

const Wide = ({ children }: { children: ReactNode }) => <View style={styles.wide}>{children}</View>

/**
 * The `name` is what the screen receives as its value, as in 'America/Denver', while the `label`
 * is the readable text for it. The value in the sample must match one of these names.
 */
const zones: LabeledZone[] = [
  { name: 'America/Denver', label: 'America Denver/MST (-7)' },
  { name: 'America/New_York', label: 'America New York/EST (-5)' },
]

/**
 * The two samples about "Save" need a press, or some typing first, before the refusal shows.
 */
export const profile: Page = {
  title: 'Profile',
  samples: {
    // Fills in every detail, whereas the sample after it passes only a name, the days and the
    // handler, to show the menu with the rest left out. `days` is a string in both.
    PatientProfileMenu: () => (
      <Wide>
        <PatientProfileMenu
          spanishLanguageEnabled
          name="Dolores Huerta"
          preferredName="Lola"
          email="dolores@example.com"
          personalGoal="Walk up the stairs with my grandchildren"
          emergencyContact="Robin Lake"
          phoneNumber="4155550132"
          primaryLanguage="Spanish"
          timeZone="America/Los_Angeles"
          days="120"
          profilePicture={pictures.person.uri}
          onSelectMenuItem={noop}
        />
      </Wide>
    ),
    'PatientProfileMenu: on the first day, without a choice of languages': () => (
      <Wide>
        <PatientProfileMenu name="Jamie Field" days="1" onSelectMenuItem={noop} />
      </Wide>
    ),
    // An empty string stands for a goal that hasn't been written yet.
    PersonalGoalScreen: () => (
      <Wide>
        <PersonalGoalScreen value="" changeValue={noop} />
      </Wide>
    ),
    'PreferredNameScreen: while something else is saved': () => (
      <Wide>
        <PreferredNameScreen value="Lola" disableSave changeValue={noop} />
      </Wide>
    ),
    // The number is passed as ten bare digits, without spaces or punctuation, just as the menu
    // above gets it.
    PhoneScreen: () => (
      <Wide>
        <PhoneScreen value="4155550132" changeValue={noop} />
      </Wide>
    ),
    // This value is an object, unlike the plain strings of the other screens; a contact not yet
    // entered has all three fields present but empty.
    EmergencyContactScreen: () => (
      <Wide>
        <EmergencyContactScreen value={{ name: '', phone: '', relationship: '' }} changeValue={noop} />
      </Wide>
    ),
    'LanguageScreen: "Save" refuses French': () => (
      <Wide>
        <LanguageScreen value="fr" changeValue={noop} onUnsupportedLanguage={noop} />
      </Wide>
    ),
    'TimeZoneScreen: "Save" refuses half a label': () => (
      <View style={styles.tall}>
        <TimeZoneScreen value="America/Denver" zones={zones} changeValue={noop} />
      </View>
    ),
    EmailScreen: () => (
      <Wide>
        <EmailScreen value="dolores@example.com" changeValue={noop} />
      </Wide>
    ),
    NameScreen: () => (
      <Wide>
        <NameScreen value="Dolores Huerta" changeValue={noop} />
      </Wide>
    ),
  },
}
