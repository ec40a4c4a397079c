/*
 * Shows the questionnaire flow and its separate views without a server. A screener is built once
 * when the module loads, and a stub client hands it to the component, which asks for it as it
 * would ask a real one. Analytics, navigation and dismissal do nothing, so a press can't lead out
 * of the gallery.
 */
import { followUpPictures } from '@zelto/app/screens/questionnaire/followUpPictures'
import { BehavioralRoviviScreener } from '@zelto/experiences/questionnaire/BehavioralRoviviScreener'
import { DoneView } from '@zelto/experiences/questionnaire/DoneView'
import { FollowUpView } from '@zelto/experiences/questionnaire/FollowUpView'
import { Header } from '@zelto/experiences/questionnaire/Header'
import { noop } from '@zelto/utils/noop'
import { StyleSheet, View } from 'react-native'
import { makeScreener } from '../../backend/screeners/makeScreener'
import { type Page } from '../Page'

const styles = StyleSheet.create({ window: { width: '100%', height: 600 } })

/**
 * The questions are grouped under their heading, and the answers are given once for the whole
 * screener. The second question is long on purpose of layout: it takes several lines.
 */
const SCREENER = makeScreener({
  id: 'sample',
  title: 'How have you been doing?',
  questions: {
    'How you have been feeling': [
      'In the last two weeks, how often did you sleep well?',
      'How often did you eat because of stress, boredom or sadness, and not because you were hungry, or because others around you were eating?',
    ],
  },
  answers: ['Not at all', 'Several days', 'More than half of the days, or nearly every day'],
})

/**
 * The methods ignore their arguments, so get resolves to the same screener whatever id is asked
 * for, and what post and patch receive is not kept. They are async because a caller of a client
 * expects promises.
 */
const client = { get: async () => SCREENER, post: async () => ({}), patch: async () => ({}) }
const analyticsClient = { logClickEvent: noop, logViewEvent: noop }
/**
 * Spread into both samples that need it, so the two share one analytics stub, one action id and
 * one set of pictures.
 */
const common = { analyticsClient, patientActionId: 'sample', imageMap: followUpPictures }

export const screener: Page = {
  title: 'How somebody is doing',
  samples: {
    'BehavioralRoviviScreener, which offers a skill at its end': () => (
      <View style={styles.window}>
        <BehavioralRoviviScreener
          {...common}
          followUpActionsEnabled
          client={client}
          zeltoId="sample"
          fhirQuestionnaireId="sample"
          navigationFn={noop}
          dismissFn={noop}
        />
      </View>
    ),
    'Header in a high and in a low window': () => (
      <>
        <Header title="How have you been doing?" current={2} total={6} height={844} />
        <Header title="Not shown" current={6} total={6} height={390} />
      </>
    ),
    DoneView: () => <DoneView height={240} />,
    // The view gets its height as a prop and can't read it from the surrounding style, so the 600
    // here repeats the height of the window style. Change them together.
    FollowUpView: () => (
      <View style={styles.window}>
        <FollowUpView
          {...common}
          followUpActivity={{ actionTitle: 'Find your reason', activityTitle: 'Revisiting My Why' }}
          height={600}
          width={390}
          navigationFn={noop}
          dismissFn={noop}
        />
      </View>
    ),
  },
}
