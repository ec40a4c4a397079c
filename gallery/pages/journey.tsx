/*
 * Builds a small treatment journey in memory and shows it at two points: midway through the second
 * stage, and complete. Steps are nested in courses and courses in stages; markJourneyProgress then
 * combines these plain stages with a list of started courses. Both results are computed once, when
 * the module loads, and shared by the samples. Links and feedback do nothing, and only the
 * congratulation can be switched.
 */
import { Button } from '@zelto/components/buttons/Button'
import { type SingleAction } from '@zelto/experiences/actions/SingleAction'
import { markJourneyProgress } from '@zelto/experiences/journey/markJourneyProgress'
import { TJCard } from '@zelto/experiences/journey/TJCard'
import { TJCourse } from '@zelto/experiences/journey/TJCourse'
import { TJOverview } from '@zelto/experiences/journey/TJOverview'
import { TJStage } from '@zelto/experiences/journey/TJStage'
import {
  type TreatmentJourneySeries,
  type TreatmentJourneyStage,
} from '@zelto/experiences/journey/TreatmentJourneyStage'
import { messages } from '@zelto/translations/messages'
import { noop } from '@zelto/utils/noop'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'
import { sampleText } from '../sampleText'

/**
 * The title also serves as id and contentId, so two steps with one title would share an identity.
 * The overrides come last and can replace any default, as { reviewEnabled: true } adds a field.
 */
const step = (title: string, minutes: number, own?: Partial<SingleAction>): SingleAction => ({
  id: title,
  contentId: title,
  title: sampleText(title),
  timeToComplete: minutes,
  ctaLink: '/discover',
  ctaLabel: sampleText('Read'),
  ...own,
})

/**
 * The title doubles as backendId, the key by which reached finds a course, so titles must differ
 * across all stages. "Drink enough" names both a course and its only step, which is fine, since
 * the search looks at courses alone.
 */
const course = (title: string, ...actions: SingleAction[]): TreatmentJourneySeries => ({
  backendId: title,
  title: sampleText(title),
  seriesType: 'course',
  actions,
})

/**
 * The slug is used for id, slug and picture alike, so it has to be a name for which a picture
 * exists.
 */
const stage = (slug: string, title: string, ...series: TreatmentJourneySeries[]): TreatmentJourneyStage => ({
  id: slug,
  slug,
  title: sampleText(title),
  picture: slug,
  description: sampleText('Unpack your kit, take your first readings and meet your care team.'),
  timeToComplete: sampleText('First week'),
  series,
})

/**
 * The order matters: samples further down take the stage at index 1 and its course at index 1,
 * which is "Stock your kitchen", the same course that is in progress.
 */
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
      step('Shop for your first week', 4, { reviewEnabled: true, reviewText: sampleText('Read it again') }),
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
  // Searches the courses of all stages. A title that matches none gives undefined, and reading its
  // actions throws while the module loads, so rename a course together with the call that names
  // it.
  const actions = stages.flatMap(({ series }) => series).find(each => each.backendId === backendId)!.actions
  return markJourneyProgress(stages, [
    {
      actionSeries: {
        id: backendId,
        backendId,
        title: sampleText(backendId),
        actions: actions.map((action, index) => ({
          ...action,
          endDate: index < completed ? new Date() : undefined,
        })),
      },
    },
  ])
}

/**
 * With completed = 1, index 0 gets an endDate of now, while the other two of the three steps keep
 * undefined and stay open.
 */
const current = reached('Stock your kitchen', 1)
/**
 * No course is passed as started, and the samples show the result as the state after the last
 * stage.
 */
const complete = markJourneyProgress(stages, [])

const links = { goToLink: noop, displayActionDetails: noop, goToTodayPage: noop }
const feedback = { onLike: noop, onDislike: noop, hasDismissedFeedback: false }
/**
 * Holds the defaults of the overview samples. They spread it first, so a prop written after it
 * wins, as isCongratulating does in FinishedStage.
 */
const overview = { ...feedback, onStagePressed: noop, onDismissCallout: noop, isCongratulating: false }

/**
 * The fixed height gives each screen a bounded area inside the page, where it could otherwise grow
 * with its content.
 */
const styles = StyleSheet.create({
  screen: { width: '100%', height: 700 },
  cards: { width: '100%', gap: 40 },
})

const FinishedStage = () => {
  // The button flips this both ways, so the change to the congratulation can be watched repeatedly
  // without reloading.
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
        <TJCard stageList={current} onPress={noop} />
        <TJCard stageList={complete} onPress={noop} />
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
    // Shows the stage that contains the course in progress, so finished and open steps appear
    // together.
    TJStage: () => (
      <View style={styles.screen}>
        <TJStage {...links} {...feedback} stage={current[1]!} onCoursePressed={noop} />
      </View>
    ),
    // Same stage, second course: one step done and two open. The non-null assertions hold only
    // while the stages above keep their order.
    TJCourse: () => (
      <View style={styles.screen}>
        <TJCourse {...links} course={current[1]!.series[1]!} />
      </View>
    ),
  },
}
