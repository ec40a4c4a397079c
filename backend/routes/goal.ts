import type { GoalAnswer } from '@zelto/wire/goal'
import { languageOf } from '../language'
import { day, sampleDays } from '../people'
import type { Subject } from '../Subject'

const running: GoalAnswer = {
  title: 'Fewer carbs at breakfast',
  objective: 'Eat less than 10 grams of carbs before noon on five days',
  completed_percent: 40,
  completion_state: '',
  description: 'Swap bread and cereal for eggs, plain yogurt or leftovers of last night.',
  start_date: day(4),
  end_date: day(-3),
  goal_viewed: false,
  summary: '',
  goal_completed_message: null,
  hide_duration: false,
}

const spanish: GoalAnswer = {
  ...running,
  title: 'Menos carbohidratos en el desayuno',
  objective: 'Comer menos de 10 gramos de carbohidratos antes del mediodía en cinco días',
  description: 'Cambie el pan y el cereal por huevos, yogur natural o lo que sobró de anoche.',
}

export const goal: Subject = {
  start: (app, { callerOf, people }) => {
    const viewed = new Set(people.filter(({ email }) => email === 'reversal@example.com'))

    app.get('/goal', async (request): Promise<GoalAnswer> => {
      const person = callerOf(request)
      if (!sampleDays(person)) return {}
      const own = languageOf(person) === 'es' ? spanish : running
      return { ...own, goal_viewed: viewed.has(person) }
    })
    app.patch('/goal', async (request, reply) => {
      viewed.add(callerOf(request))
      return reply.code(204).send()
    })
  },
}
