import type { GoalAnswer } from '@zelto/wire/goal'
import { type Say, sayInBoth } from '../language'
import { perPerson } from '../perPerson'
import { dateDaysAgo } from '../sampleDates'
import { hasSampleData } from '../samplePeople'
import type { Feature } from '../server/Feature'

/** A goal that the patient is still working on. */
const makeCurrentGoal = (say: Say): GoalAnswer => ({
  title: say('Fewer carbs at breakfast', 'Menos carbohidratos en el desayuno'),
  objective: say(
    'Eat less than 10 grams of carbs before noon on five days',
    'Comer menos de 10 gramos de carbohidratos antes del mediodía en cinco días',
  ),
  completed_percent: 60,
  completion_state: '',
  description: say(
    'Swap bread and cereal for eggs, plain yogurt or leftovers of last night.',
    'Cambie el pan y el cereal por huevos, yogur natural o lo que sobró de anoche.',
  ),
  start_date: dateDaysAgo(4),
  end_date: dateDaysAgo(-3),
  goal_viewed: true,
  summary: '',
  goal_completed_message: null,
  hide_duration: false,
})

const makeCompletedGoal = (say: Say): GoalAnswer => ({
  ...makeCurrentGoal(say),
  completed_percent: 100,
  completion_state: 'passed',
  start_date: dateDaysAgo(8),
  end_date: dateDaysAgo(1),
  goal_viewed: false,
})

const goalOf = perPerson((person): GoalAnswer => {
  if (!hasSampleData(person)) return {}
  return person.sampleEmail === 'spanish@example.com'
    ? makeCompletedGoal(sayInBoth)
    : makeCurrentGoal(sayInBoth)
})

/** The goal that a patient and their coach have agreed on. */
export const goal: Feature = {
  addRoutes: (app, { requirePerson }) => {
    app.get('/goal', async request => goalOf(requirePerson(request)))
    app.patch('/goal', async (request, reply) => {
      goalOf(requirePerson(request)).goal_viewed = true
      return reply.code(204).send()
    })
  },
}
