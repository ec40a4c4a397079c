import { Button } from '@zelto/components/buttons/Button'
import { type SingleAction } from '@zelto/experiences/actions/SingleAction'
import { markProgress } from '@zelto/experiences/journey/markProgress'
import { TJCard } from '@zelto/experiences/journey/TJCard'
import { TJCourse } from '@zelto/experiences/journey/TJCourse'
import { TJOverview } from '@zelto/experiences/journey/TJOverview'
import { TJStage } from '@zelto/experiences/journey/TJStage'
import {
  type TreatmentJourneySeries,
  type TreatmentJourneyStage,
} from '@zelto/experiences/journey/TreatmentJourneyStage'
import { messages } from '@zelto/translations/messages'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

const text = (defaultMessage: string) => ({ id: `sample${defaultMessage}`, defaultMessage })

const step = (title: string, minutes: number, own?: Partial<SingleAction>): SingleAction => ({
  id: title,
  contentId: title,
  title: text(title),
  timeToComplete: minutes,
  ctaLink: '/discover',
  ctaLabel: text('Read'),
  ...own,
})

const course = (title: string, ...actions: SingleAction[]): TreatmentJourneySeries => ({
  backendId: title,
  title: text(title),
  seriesType: 'course',
  actions,
})

const stage = (slug: string, title: string, ...series: TreatmentJourneySeries[]): TreatmentJourneyStage => ({
  id: slug,
  slug,
  title: text(title),
  picture: slug,
  description: text('Unpack your kit, take your first readings and meet your care team.'),
  timeToComplete: text('First week'),
  series,
})

const stages = [
  stage(
    'getSetUp',
    'Get set up',
    course('Unpack your starter kit', step('Check that the meter, the strips and the scale are there', 10)),
  ),
  stage(
    'prepareForDietaryChanges',
    'Prepare for dietary changes at home, at work and when you eat with others',
    course(
      'Before you begin',
      step('List your medicines', 5, { reviewEnabled: true }),
      step('Why fewer carbs help', 3),
    ),
    course(
      'Stock your kitchen',
      step('Shop for your first week', 4, { reviewEnabled: true, reviewText: text('Read it again') }),
      step('Five quick dinners for evenings on which there is no time to cook', 2),
      step('Read a food label', 3),
    ),
  ),
  stage(
    'adaptToTheTreatment',
    'Adapt to the treatment',
    course('Drink enough', step('Drink enough', 1)),
    course('Understand your ketones', step('What your ketones tell you', 4), step('Measure your ketones', 3)),
  ),
]

/** The stages as they are once the patient has completed the first steps of this course. */
const reached = (backendId: string, completed = 0) => {
  const actions = stages.flatMap(({ series }) => series).find(each => each.backendId === backendId)!.actions
  return markProgress(stages, [
    {
      actionSeries: {
        id: backendId,
        backendId,
        title: text(backendId),
        actions: actions.map((action, index) => ({
          ...action,
          endDate: index < completed ? new Date() : undefined,
        })),
      },
    },
  ])
}

const current = reached('Stock your kitchen', 1)
const complete = markProgress(stages, [])

const nothing = () => {}
const links = { goToLink: nothing, displayActionDetails: nothing, goToTodayPage: nothing }
const feedback = { onLike: nothing, onDislike: nothing, hasDismissedFeedback: false }
const overview = { ...feedback, onStagePressed: nothing, onDismissCallout: nothing, isCongratulating: false }

const styles = StyleSheet.create({
  screen: { width: '100%', height: 700 },
  cards: { width: '100%', gap: 40 },
})

const FinishedStage = () => {
  const [isCongratulating, setCongratulating] = useState(false)
  return (
    <>
      <Button
        size="small"
        labelMessage={messages.continue}
        onPress={() => setCongratulating(!isCongratulating)}
      />
      <View style={styles.screen}>
        <TJOverview
          {...overview}
          hasDismissedCallout
          stageList={current}
          isCongratulating={isCongratulating}
        />
      </View>
    </>
  )
}

export const journey: Page = {
  title: 'Treatment journey',
  // The browser enlarges all texts. On phones those of the timeline grow only as much.
  largestFont: 1.4,
  samples: {
    'TJCard: in a stage, and after the last one': () => (
      <View style={styles.cards}>
        <TJCard stageList={current} onPress={nothing} />
        <TJCard noActions stageList={complete} onPress={nothing} />
      </View>
    ),
    TJOverview: () => (
      <View style={styles.screen}>
        <TJOverview {...overview} hasDismissedCallout={false} stageList={current} />
      </View>
    ),
    'TJOverview: a stage is finished': () => <FinishedStage />,
    'TJOverview: complete': () => (
      <View style={styles.screen}>
        <TJOverview {...overview} hasDismissedCallout stageList={complete} />
      </View>
    ),
    TJStage: () => (
      <View style={styles.screen}>
        <TJStage {...links} {...feedback} stage={current[1]!} onCoursePressed={nothing} />
      </View>
    ),
    TJCourse: () => (
      <View style={styles.screen}>
        <TJCourse {...links} course={current[1]!.series[1]!} />
      </View>
    ),
  },
}
