import type { GoalAnswer } from '@zelto/wire/goal'
import { type Say, sayLater } from '../language'
import { day, sampleDays } from '../people'
import { personData } from '../personData'
import type { Subject } from '../server/Subject'

/** Ends in three days. */
const makeRunning = (say: Say): GoalAnswer => ({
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
  start_date: day(4),
  end_date: day(-3),
  goal_viewed: true,
  summary: '',
  goal_completed_message: null,
  hide_duration: false,
})

const makeMet = (say: Say): GoalAnswer => ({
  ...makeRunning(say),
  completed_percent: 100,
  completion_state: 'passed',
  start_date: day(8),
  end_date: day(1),
  goal_viewed: false,
})

export const goal: Subject = {
  start: (app, { callerOf }) => {
    const goals = personData((person): GoalAnswer => {
      if (!sampleDays(person)) return {}
      const make = person.sampleEmail === 'spanish@example.com' ? makeMet : makeRunning
      return make(sayLater)
    })

    app.get('/goal', async request => goals(callerOf(request)))
    app.patch('/goal', async (request, reply) => {
      goals(callerOf(request)).goal_viewed = true
      return reply.code(204).send()
    })
  },
}
