/*
 * Shows the action cards and the details of one action with made-up steps of a course. The steps
 * don't say whether they are complete: that is added when the cards are built, from state in
 * Course and as a fixed false elsewhere. Only Course reacts to a press; the other samples pass
 * noop or no handler, so their cards stay as they are given.
 */
import { Button } from '@zelto/components/buttons/Button'
import { ActionCard } from '@zelto/experiences/actions/ActionCard'
import { createActionDetails } from '@zelto/experiences/actions/createActionDetails'
import { messages } from '@zelto/translations/messages'
import { noop } from '@zelto/utils/noop'
import { useState } from 'react'
import { type Page } from '../Page'
import { sampleText } from '../sampleText'

/**
 * Samples below pick steps by position, 1 and 2, and by the ids 'unpack' and 'measure', so a new
 * order or id must be carried over to them.
 */
const steps = [
  {
    id: 'unpack',
    title: sampleText('Unpack your starter kit'),
    description: sampleText('Check that the meter, the strips and the scale are there.'),
    timeToComplete: 10,
  },
  {
    id: 'measure',
    title: sampleText('Learn to measure your glucose before breakfast and after dinner'),
    description: sampleText('A nurse shows each step, from washing your hands to reading the result.'),
    timeToComplete: 3,
    primaryButtonLabel: sampleText('Watch'),
    onPressPrimaryButton: noop,
  },
  {
    id: 'log',
    title: sampleText('Log three readings'),
    calloutText: sampleText('Your coach looks at them with you.'),
  },
]

const seriesTitle = sampleText('Your first readings')
const seriesDescription = sampleText('How to use your meter, and what its numbers tell you.')

const Course = () => {
  const [done, setDone] = useState(['unpack'])
  // An index into steps, not a count: 1 is the second step, since the first starts out done.
  const [currentStep, setCurrentStep] = useState(1)
  // Built anew at each render, so isComplete follows done. This local list hides the module's
  // cards of the same name.
  const cards = steps.map(step => ({
    ...step,
    isComplete: done.includes(step.id),
    // The updater form works on the latest ids, so quick presses don't overwrite each other. From
    // ['unpack'], a toggle of 'measure' gives ['unpack', 'measure'], and a second toggle gives
    // ['unpack'] again.
    toggleComplete: () =>
      setDone(ids => (ids.includes(step.id) ? ids.filter(id => id !== step.id) : [...ids, step.id])),
  }))
  // The button takes the number of done steps as the next index: one done gives 1, two give 2, and
  // three are held at 2, the last step. This is the first open step only if the steps are done in
  // order.
  return (
    <>
      <ActionCard actionCardSeries={cards} seriesTitle={seriesTitle} currentStep={currentStep} />
      <Button
        size="small"
        appearance="link"
        labelMessage={messages.continue}
        onPress={() => setCurrentStep(Math.min(done.length, steps.length - 1))}
      />
    </>
  )
}

/**
 * These cards have no toggleComplete, so the single cards add it where they spread one of them.
 */
const cards = steps.map(step => ({ ...step, isComplete: false }))

export const actionCards: Page = {
  title: 'Action cards',
  samples: {
    'ActionCard: a course, which slides on when a step is done': () => <Course />,
    'ActionCard: open, complete, and with its buttons at rest': () => (
      <>
        <ActionCard actionCardSingle={{ ...cards[1]!, toggleComplete: noop }} />
        <ActionCard actionCardSingle={{ ...cards[1]!, isComplete: true, toggleComplete: noop }} />
        <ActionCard isBusy actionCardSingle={{ ...cards[2]!, toggleComplete: noop }} />
      </>
    ),
    'ActionCard: courses of the treatment journey': () => (
      <>
        <ActionCard
          stageView
          actionCardSeries={cards}
          {...{ seriesTitle, seriesDescription }}
          onSeriesPressed={noop}
        />
        <ActionCard
          stageView
          isCurrentAction={false}
          isFutureAction
          seriesType="course"
          actionCardSeries={cards}
          seriesTitle={seriesTitle}
        />
      </>
    ),
    // Called as a plain function, not as a JSX element. The action's id is that of a step in the
    // series, and completedActions holds ids of the same kind, so 'unpack' is named as done and
    // 'measure' is left open.
    ActionDetails: () =>
      createActionDetails({
        action: {
          id: 'measure',
          contentId: 'measure',
          type: 'checkmark',
          actionType: 'video',
          title: steps[1]!.title,
          timeToComplete: 3,
          whatDetails: steps[1]!.description,
          whenDetails: sampleText('On three days'),
          ctaLabel: sampleText('Watch'),
          ctaLink: '/discover',
        },
        series: steps,
        title: seriesTitle,
        completedActions: ['unpack'],
        onCtaPressed: noop,
        toggleComplete: noop,
      }),
  },
}
