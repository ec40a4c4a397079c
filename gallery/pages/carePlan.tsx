/*
 * Draws the care plan, the medications list and the skills screen with made-up data, so that they
 * work without a server. Plan and Skills are thin wrappers: each fills in the props its screen
 * needs and leaves the samples to give just what differs. Skills also stands in for the network,
 * as the get function of a sample decides whether the screen receives a list or an error.
 */
import { ScreenWidthProvider } from '@zelto/app/components/layout/ScreenWidth'
import { CarePlan } from '@zelto/app/screens/carePlan/CarePlan'
import { MedicationsList } from '@zelto/app/screens/carePlan/MedicationsList'
import { SkillsHome } from '@zelto/experiences/skills/SkillsHome'
import { noop } from '@zelto/utils/noop'
import { type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

/**
 * The fixed height gives the whole CarePlan screen a bounded area within the page.
 */
const styles = StyleSheet.create({ page: { width: '100%', height: 640 }, wide: { width: '100%' } })

const tracking = ['glucose', 'ketone', 'blood_pressure', 'weight', 'symptom'].map(type => ({
  type,
  formattedFrequency: '1x per day',
}))

/**
 * The given props are spread last and win over the defaults. They replace whole props: a sample
 * that passes userNutrition must give both targets again.
 */
const Plan = (given: Partial<ComponentProps<typeof CarePlan>>) => (
  <View style={styles.page}>
    <ScreenWidthProvider>
      <CarePlan
        planDefinitionName={undefined}
        userCareTeam={null}
        userTracking={tracking}
        userMedications={[]}
        userNutrition={{ carbTargetGrams: 30, proteinTargetOunces: 0 }}
        {...given}
      />
    </ScreenWidthProvider>
  </View>
)

/**
 * The base for both metformin dosages; the second keeps unit and frequency but raises the dose to
 * 1000 and adds an instruction.
 */
const dosage = { dose: '500', unit: 'mg', frequency: '1x per day', additionalInstructions: '' }

/**
 * One function answers get, post and patch whatever the arguments, so a sample that rejects makes
 * all three fail.
 */
const Skills = ({ get }: { get: () => Promise<unknown> }) => (
  <View style={styles.wide}>
    <SkillsHome
      client={{ get, post: get, patch: get }}
      analyticsClient={{ logClickEvent: noop, logViewEvent: noop }}
      navigationFn={noop}
    />
  </View>
)

const titles = ['Sleep well', 'Read food labels', 'Talk to your family about food']

export const carePlan: Page = {
  title: 'Care plan and skills',
  largestFont: 1.4,
  samples: {
    'CarePlan: reversal': () => <Plan planDefinitionName="reversal" />,
    'CarePlan: diabetes management': () => <Plan planDefinitionName="diabetes-management" />,
    'CarePlan: no plan': () => <Plan />,
    MedicationsList: () => (
      <View style={styles.wide}>
        <MedicationsList
          userMedications={[
            {
              id: 'metformin',
              drugName: 'Metformin',
              currentDosages: [dosage, { ...dosage, dose: '1000', additionalInstructions: 'With dinner' }],
            },
          ]}
        />
      </View>
    ),
    // Titles double as ids, so they must differ. In the error sample the promise is made inside
    // the function, so nothing is rejected before a call.
    SkillsHome: () => <Skills get={async () => titles.map(title => ({ id: title, title, url: '/' }))} />,
    'SkillsHome: after an error': () => <Skills get={() => Promise.reject(new Error('sample'))} />,
  },
}
